import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PVLModalSheet } from './PVLModalSheet';

/** A row of the sheet. Whatever else a record holds comes back with it. */
export type ModalAction = {
  title: string;
  surTitle?: string;
  iconL?: string;
  themeShade?: PVLShade;
  themeShadeAlt?: PVLShade;
};

type ModalActionsOptions<Action extends ModalAction = ModalAction> = {
  actions?: readonly Action[];
};

export type PVLModalActionsHandle = {
  displayActions: <Action extends ModalAction>(
    options?: ModalActionsOptions<Action>,
  ) => Promise<Action>;
};

export function PVLModalActions({ ref }: { ref?: Ref<PVLModalActionsHandle> }) {
  const { options, open, answer, container } = usePromiseDialog<ModalActionsOptions, ModalAction>();
  useImperativeHandle(
    ref,
    () => ({ displayActions: open as PVLModalActionsHandle['displayActions'] }),
    [open],
  );
  const { localText } = useTranslation('General');
  const { actions = [] } = options;

  return (
    <PVLModalSheet {...container} aria-label={localText.actions}>
      <DialogScrollView contentContainerStyle={styles.list}>
        {actions.map((action, index) => (
          <ActionRow
            // Actions may come without a key, and never move.
            key={index}
            action={action}
            onPress={() => answer(action)}
          />
        ))}
      </DialogScrollView>
    </PVLModalSheet>
  );
}

function ActionRow({ action, onPress }: { action: ModalAction; onPress: () => void }) {
  const { iconL, themeShade, themeShadeAlt, surTitle, title } = action;
  return (
    <PVLTouchableSurface themeShade="s1" onPress={onPress} style={styles.row}>
      {iconL ? (
        <PVLIcon name={iconL} themeShade={themeShade} themeShadeAlt={themeShadeAlt} />
      ) : null}
      <View style={styles.labels}>
        <PVLLabel empty tag="c1" themeShade={themeShade}>
          {surTitle}
        </PVLLabel>
        <PVLLabel tag="b2" themeShade={themeShade}>
          {title}
        </PVLLabel>
      </View>
    </PVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 8, paddingBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 52,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  labels: { flex: 1 },
});

/*
 * Shows a screen title next to an icon button that opens the account sheet through a ref. The
 * header holds no open state: the sheet behind the ref does its own opening and closing.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { AccountModalHandle } from './AccountModal';

/**
 * The ref is null while no sheet is mounted; a press then does nothing, since the optional chain
 * skips the catch call too.
 */
export type AccountHeaderProps = { modalAccountRef: RefObject<AccountModalHandle | null> };

/** The title of a screen that has no back button, only one that opens the account. */
export function AccountHeader({ title, modalAccountRef }: AccountHeaderProps & { title: string }) {
  const { localText } = useTranslation('AccountInfo');
  return (
    <View style={useSafeAreaStyle(styles.header, { keyStyle: 'paddingTop' })}>
      <PVLLabel tag="h4" headingLevel={1} flex={1}>
        {title}
      </PVLLabel>
      <Touchable
        aria-label={localText.logOut}
        onPress={() => modalAccountRef.current?.displayAccount().catch(() => {})}
        style={styles.button}
      >
        <PVLIcon name="exit-to-app" size={24} />
      </Touchable>
    </View>
  );
}

/**
 * The button's own padding makes a touch area of 56 around the 24 icon (24 + 2 * 16), and stands
 * in for a right padding of the header.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 8, paddingLeft: 16 },
  button: { padding: 16 },
});

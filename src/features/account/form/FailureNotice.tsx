import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type FailureNoticeProps = {
  text?: string | null;
  /** The button that was pressed. */
  children: ReactNode;
};

/** Shows a failure that belongs to no field, above the button that led to it. */
export function FailureNotice({ text, children }: FailureNoticeProps) {
  return (
    <View>
      <View aria-live="polite">
        {text ? (
          <PVLViewSurface themeShade="sd" style={styles.notice}>
            <PVLIcon name="alert-circle-outline" themeShade="sd" />
            <PVLLabel tag="s1" flex={1}>
              {text}
            </PVLLabel>
          </PVLViewSurface>
        ) : null}
      </View>
      {children}
    </View>
  );
}

/** Why a request failed when nothing that the member typed is the reason. */
export function getFailureText(error: unknown): string {
  const { AppSwitchNavigator, CreateAccountScreen } = getCurrentTranslations();
  return isNetworkError(error)
    ? AppSwitchNavigator.networkConnexionFailed
    : CreateAccountScreen.unknownError;
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12, padding: 12 },
});

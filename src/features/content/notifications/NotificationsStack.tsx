/*
 * Registers the notification list and its settings as one group of screens, with a cog in the
 * list's header that opens the settings. The caller passes the Stack in, so the group belongs to
 * whichever navigator renders it.
 */
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { NotificationsParametersScreen } from './NotificationsParametersScreen';
import { NotificationsScreen } from './NotificationsScreen';

/** The notification centre and its settings, for the home's stack or for a tab of their own. */
export function NotificationsStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('NotificationsStack');
  // The header passes its tint colour to this function, and handing it on keeps the cog in the
  // header's colour.
  const settingsButton = ({ tintColor }: { tintColor?: string }) => (
    <Touchable
      aria-label={localText.titleParametersScreen}
      onPress={() => openRoute('NotificationsParametersScreen')}
      style={styles.button}
    >
      <PVLIcon name="cog" size={20} color={tintColor} />
    </Touchable>
  );
  // The list's title is empty because NotificationsScreen draws its own heading; the settings
  // screen relies on the header for its title.
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="NotificationScreen"
        getComponent={() => NotificationsScreen}
        options={{ title: '', headerRight: settingsButton }}
      />
      <Stack.Screen
        name="NotificationsParametersScreen"
        getComponent={() => NotificationsParametersScreen}
        options={{ title: localText.titleParametersScreen }}
      />
    </Stack.Group>
  );
}

const styles = StyleSheet.create({ button: { padding: 14, marginRight: 2 } });

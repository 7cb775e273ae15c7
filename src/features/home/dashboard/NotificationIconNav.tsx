/*
 * A bell that opens the notifications. One flag from the notification context drives both the
 * badge and the spoken label, so what is seen and what is read out agree.
 */
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextNotification } from '@/stores/push/NotificationStateProvider';
import { PVLBadgeWrapper } from '@/ui/pvl/badges/PVLBadgeWrapper';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { Touchable } from '@/ui/shared/touch/Touchable';

export function NotificationIconNav() {
  const { localText } = useTranslation('HeaderHome');
  // The flag is only read here, and pressing the bell doesn't clear it in this component.
  const { hasNewNotification } = useContextNotification();
  return (
    <Touchable
      aria-label={hasNewNotification ? localText.newNotifications : localText.notifications}
      onPress={() => openRoute('NotificationScreen')}
      style={styles.button}
    >
      <PVLBadgeWrapper hideBadge={!hasNewNotification}>
        <PVLIcon name="bell" size={20} />
      </PVLBadgeWrapper>
    </Touchable>
  );
}

// Large enough for a thumb, in the room of its icon.
const styles = StyleSheet.create({ button: { margin: -14, padding: 14 } });

/*
 * Loads the notifications together with the club directory and keeps the read marks in step with
 * the screen's focus. The context's lastNotificationDate ties the two together: when it changes,
 * the list loads again and, if the screen is in front, the arrival is marked as read.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { mapAnswer } from '@/app/http/mapAnswer';
import { followFocus } from '@/app/loading/followFocus';
import { allOf } from '@/app/loading/pending';
import type { Load } from '@/app/loading/useLoad';
import { useFocusLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import type { ClubNotification } from '@/stores/notification/notificationApi';
import { getNotification } from '@/stores/notification/notificationApi';
import { useContextNotification } from '@/stores/push/NotificationStateProvider';
import { withClubIcons } from './notificationRules';

/** The member's notifications. While the screen has the focus, all that arrives counts as read. */
export function useNotifications(): Load<ClubNotification[]> {
  const navigation = useNavigation<ScreenProps<'NotificationScreen'>['navigation']>();
  const { getStoreClubAll } = useStoreClub();
  const { lastNotificationDate, markAllNotificationAsRead, setNotificationRead } =
    useContextNotification();

  // Marking is a side task, so its failure is dropped and does not reach the load's own error
  // state.
  useEffect(
    () => followFocus(navigation, () => markAllNotificationAsRead().catch(() => {})),
    [navigation, markAllNotificationAsRead],
  );
  // Gaining the focus does not run this effect again; that case belongs to followFocus above.
  useEffect(() => {
    if (lastNotificationDate && navigation.isFocused()) setNotificationRead();
  }, [navigation, lastNotificationDate, setNotificationRead]);

  return useFocusLoad(
    () => mapAnswer(allOf(getNotification(), getStoreClubAll()), (both) => withClubIcons(...both)),
    [lastNotificationDate],
    { keepsValue: true, retriesOffline: true },
  );
}

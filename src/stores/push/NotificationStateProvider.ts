import { useEffect, useState } from 'react';
import { initNotificationManager } from '@/app/push/NotificationManager';
import { createProvider } from '@/stores/slot/createProvider';

const manager = initNotificationManager();
const ignore = () => {};

/** Whether push messages have arrived that the member has not looked at, and when the last did. */
export const [NotificationStateProvider, useContextNotification] = createProvider(
  function useNotificationState() {
    // Undefined until known. What the system displayed at the start must not undo anything newer.
    const [hasNew, setHasNew] = useState<boolean>();
    const [lastNotificationDate, setLastNotificationDate] = useState<number | null>(null);

    useEffect(() => {
      manager.hasNewNotification().then((isShown) => setHasNew((last) => last ?? isShown), ignore);
      return manager.addNotificationListener(() => {
        setHasNew(true);
        setLastNotificationDate(Date.now());
      }).remove;
    }, []);

    const [operations] = useState(() => {
      function setNotificationRead(): void {
        setHasNew(false);
        manager.clearAppIconBadge().catch(ignore);
      }
      const markAllNotificationAsRead = () =>
        manager.cancelAllNotifications().then(setNotificationRead);
      return { setNotificationRead, markAllNotificationAsRead };
    });

    return { hasNewNotification: hasNew ?? false, lastNotificationDate, ...operations };
  },
);

import { getSession } from '@/app/session/session';
import { initStorageManager } from '@/app/storage/StorageManager';
import { restartApp } from '@/platform/restart';

const storage = initStorageManager();

/**
 * In another tab the member may have signed out, or the next one in. Without a fresh start this tab
 * would go on showing the first one, and its refused requests would end the session of the next.
 */
export const followOtherTabs = (): (() => void) =>
  storage.followLoginUserToken(async () => {
    const { userToken } = getSession();
    if (userToken === null) return;
    const stored = await storage.getLoginUserToken().catch(() => userToken);
    if (stored !== userToken && getSession().userToken === userToken) restartApp();
  });

import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { createListenerList, type Subscription } from '@/app/events';
import { initNotificationManager } from '@/app/NotificationManager';
import { runAfterInteractions } from '@/platform/afterInteractions';
import { followLinks, takeLaunchLink } from '@/platform/links';
import { findLinkRoute, type LinkTable } from './linkRoutes';
import { openRoute } from './openRoute';

type LinkEvent = { url: string };

type IncomingLinks = {
  /** `listener` is called with each link into the app, at once with one that has been waiting. */
  addUriListener(listener: (event: LinkEvent) => void): Subscription;
};

/** While no screen can open a link, the latest one waits for the first that can. */
function createIncomingLinks(): IncomingLinks & { deliver(event: LinkEvent): void } {
  const listeners = createListenerList<LinkEvent>();
  let pending: LinkEvent | null = null;
  return {
    deliver(event) {
      if (listeners.isEmpty()) pending = event;
      else listeners.call(event);
    },
    addUriListener(listener) {
      const subscription = listeners.add(listener);
      const waiting = pending;
      pending = null;
      if (waiting) listener(waiting);
      return subscription;
    },
  };
}

const URIContext = createContext<IncomingLinks>(createIncomingLinks());

/** Gathers the links that open the app, reach it while it runs or hang on a notification. */
export function URIProvider({ children }: { children?: ReactNode }) {
  const [links] = useState(createIncomingLinks);

  useEffect(() => {
    takeLaunchLink().then(
      (url) => url && links.deliver({ url }),
      () => {},
    );
    const presses = initNotificationManager().onNotificationUriPress(links.deliver);
    const later = followLinks((url) => links.deliver({ url }));
    return () => {
      presses.remove();
      later.remove();
    };
  }, [links]);

  return <URIContext value={links}>{children}</URIContext>;
}

export const useContextURI = (): IncomingLinks => use(URIContext);

/** Opens the screens that incoming links name, for as long as the component is shown. */
export function useLinkRouting(table: LinkTable): void {
  const { addUriListener } = useContextURI();
  useEffect(() => {
    const listener = addUriListener(({ url }) => {
      const call = findLinkRoute(url, table);
      if (call) runAfterInteractions(() => openRoute(...call));
    });
    return () => listener.remove();
  }, [addUriListener, table]);
}

import { useEffect } from 'react';
import { openRoute } from '@/app/navigation/openRoute';
import { runAfterInteractions } from '@/platform/afterInteractions';
import { findLinkRoute, type LinkTable } from './linkRoutes';
import { useContextURI } from './URIProvider';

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

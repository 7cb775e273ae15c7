import { useEffect, useState } from 'react';
import { useContextSession } from '@/app/session/session';
import { createProvider } from '@/stores/slot/createProvider';
import { type LiveStream, watchLiveStream } from './watchLiveStream';

const offAir: LiveStream = { liveOngoing: false, liveSeance: null, liveServerPlaylistUrl: null };

/** Whether the main club is streaming a class. It only asks after `setIsActive(true)`. */
export const [LiveStreamProvider, useContextLiveStream] = createProvider(function useLiveStream() {
  const { mainClubId } = useContextSession();
  const [isAskedFor, setIsActive] = useState(false);
  const [playerCount, setPlayerCount] = useState(0);
  const isActive = isAskedFor || playerCount > 0;
  /** For a player: the screen under it switches off as it loses the focus. Returns the release. */
  const [keepActive] = useState(() => () => {
    setPlayerCount((count) => count + 1);
    return () => setPlayerCount((count) => count - 1);
  });
  const [known, setKnown] = useState({ clubId: mainClubId, stream: offAir });
  if (known.clubId !== mainClubId) setKnown({ clubId: mainClubId, stream: offAir });

  useEffect(() => {
    if (mainClubId === null || !isActive) return;
    return watchLiveStream(mainClubId, (part) =>
      setKnown((last) =>
        last.clubId === mainClubId ? { ...last, stream: { ...last.stream, ...part } } : last,
      ),
    );
  }, [mainClubId, isActive]);

  return { ...known.stream, keepActive, setIsActive: setIsActive as (isActive: boolean) => void };
});

import { useEffect, useState } from 'react';
import { createProvider } from '@/app/contexts';
import { useContextSession } from '@/app/session';
import { DateUtils } from '@/localization/DateUtils';
import { getLiveLink, type LiveSeance, seanceLiveSearch } from './seanceApi';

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
  const [checkedClubId, setCheckedClubId] = useState<string | null>(null);
  if (known.clubId !== mainClubId) setKnown({ clubId: mainClubId, stream: offAir });

  useEffect(() => {
    if (mainClubId === null || !isActive) return;
    const update = (part: Partial<LiveStream>) =>
      setKnown((last) =>
        last.clubId === mainClubId ? { ...last, stream: { ...last.stream, ...part } } : last,
      );
    return watchLiveStream(mainClubId, update, () => setCheckedClubId(mainClubId));
  }, [mainClubId, isActive]);

  return {
    ...known.stream,
    /** The main club has been asked at least once, whatever came of it. */
    isChecked: checkedClubId === mainClubId,
    keepActive,
    setIsActive: setIsActive as (isActive: boolean) => void,
  };
});

type LiveStream = {
  liveOngoing: boolean;
  /** The class that was last found running. It stays when that class has ended. */
  liveSeance: LiveSeance | null;
  liveServerPlaylistUrl: string | null;
};

const checkIntervalInMs = 60_000;
const ignore = () => {};

function findRunning(seances: LiveSeance[]): LiveSeance | undefined {
  const now = DateUtils.date();
  return seances.find(
    ({ dates }) => dates && now.isAfter(dates.starts) && now.isBefore(dates.ends),
  );
}

/**
 * Asks every minute whether the club is streaming a class, and calls `onChecked` after each time.
 * Returns a function that stops it.
 */
export function watchLiveStream(
  clubId: string,
  onChange: (part: Partial<LiveStream>) => void,
  onChecked = ignore,
): () => void {
  let abortCheck = ignore;

  function check(): void {
    abortCheck();
    const now = DateUtils.date();
    const [seances, request] = seanceLiveSearch(clubId, {
      dateMin: now,
      dateMax: now.add(1, 'hour'),
    });
    abortCheck = () => request.abort();
    seances
      .then(findRunning)
      .then((liveSeance) => {
        onChange(liveSeance ? { liveOngoing: true, liveSeance } : { liveOngoing: false });
      }, ignore)
      .then(onChecked);
  }

  check();
  const timer = setInterval(check, checkIntervalInMs);
  const [link, linkRequest] = getLiveLink(clubId);
  link.then(({ liveServerSecureLink }) => {
    if (liveServerSecureLink !== null) {
      onChange({ liveServerPlaylistUrl: liveServerSecureLink ?? null });
    }
  }, ignore);

  return () => {
    clearInterval(timer);
    abortCheck();
    linkRequest.abort();
  };
}

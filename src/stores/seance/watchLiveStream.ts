import { DateUtils } from '@/localization/DateUtils';
import { getLiveLink, type LiveSeance, seanceLiveSearch } from './seanceApi';

export type LiveStream = {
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

/** Asks every minute whether the club is streaming a class. Returns a function that stops it. */
export function watchLiveStream(
  clubId: string,
  onChange: (part: Partial<LiveStream>) => void,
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
    seances.then(findRunning).then((liveSeance) => {
      onChange(liveSeance ? { liveOngoing: true, liveSeance } : { liveOngoing: false });
    }, ignore);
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

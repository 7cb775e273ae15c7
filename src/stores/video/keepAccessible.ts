import { mapAnswer } from '@/app/http/mapAnswer';
import { isNetworkError, type RequestPair } from '@/app/http/QueryManager';
import { allOf, type ReadPair } from '@/app/loading/pending';
import type { VideoLibraryRow } from './videoLibraries';
import { checkVideoLibraryAccess } from './videoLibraryApi';

type Check = { granted: VideoLibraryRow[]; error?: unknown };

/**
 * The libraries whose access check succeeds. Rejects when none does and the network is to blame:
 * a start without one must not hide the videos for good.
 */
export function keepAccessible(
  clubId: string,
  rows: VideoLibraryRow[],
): ReadPair<VideoLibraryRow[]> {
  const requests = rows.map((row): RequestPair<Check> => {
    const [answer, request] = checkVideoLibraryAccess(clubId, row.name);
    return [
      answer.then(
        () => ({ granted: [row] }),
        (error) => ({ granted: [], error }),
      ),
      request,
    ];
  });
  return mapAnswer(allOf<Check[]>(...requests), (checks) => {
    const granted = checks.flatMap((check) => check.granted);
    const offline = checks.find(({ error }) => isNetworkError(error));
    if (granted.length === 0 && offline) throw offline.error;
    return granted;
  });
}

import { useState } from 'react';
import { HttpStatusCode, isServerError } from '@/app/http/QueryManager';
import { allOf } from '@/app/loading/pending';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { blogReportMessage, getBlogArticle } from '@/stores/blog/blogApi';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { showToast } from '@/ui/shared/toast/toast';
import { toComment } from './comments';

const notFoundToastInMs = 10_000;

const isNotFound = (error: unknown) =>
  isServerError(error) && error.statusCode === HttpStatusCode.notFound;

/** An article with its comments as the member sees them, loaded again at each focus. */
export function useBlogArticle(blogArticleId: string) {
  const { localText } = useTranslation('BlogArticleScreen');
  const { athleteId, mainClubId } = useContextSession();
  const { getStoreClubOnce } = useStoreClub();
  const [reportedIds, setReportedIds] = useState<string[]>([]);

  const { value, error, isReloading, reload } = useFocusLoad(
    () => allOf(getBlogArticle(blogArticleId), getStoreClubOnce(mainClubId)),
    [blogArticleId],
    {
      retriesOffline: true,
      onError(failure) {
        if (isNotFound(failure)) {
          showToast(localText.articleNotFound, { duration: notFoundToastInMs });
        }
      },
    },
  );
  const [article, club] = value ?? [];
  const reader = { athleteId, clubName: club?.name, reportedIds };

  const report = async (commentId: string) => {
    if (!mainClubId) return;
    await blogReportMessage(mainClubId, commentId)[0];
    setReportedIds((ids) => [...ids, commentId]);
    showToast(localText.reportedToastMessage);
  };

  const comments = article?.messages.map((message) => toComment(message, reader)) ?? [];
  return { article, comments, error, isGone: isNotFound(error), isReloading, reload, report };
}

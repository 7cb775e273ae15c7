/*
 * Loads an article together with the member's main club and derives from both the comments to
 * show. Sending and reporting comments go through the same hook. Reported ids are kept in local
 * state, so a comment counts as reported at once, without another load.
 */
import { useState } from 'react';
import { HttpStatusCode, isServerError } from '@/app/http/QueryManager';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import {
  type BlogMessage,
  blogMessageCreate,
  blogReportMessage,
  getBlogArticle,
} from '@/stores/content/blogApi';
import { showToast } from '@/ui/shared/toast/toast';

const notFoundToastInMs = 10_000;

/**
 * Other failures do not count, so isGone stays false when the server is merely out of reach or
 * fails in another way.
 */
const isNotFound = (error: unknown) =>
  isServerError(error) && error.statusCode === HttpStatusCode.notFound;

/** An article with its comments as the member sees them, loaded again at each focus. */
export function useBlogArticle(blogArticleId: string) {
  const { localText } = useTranslation('BlogArticleScreen');
  const { athleteId, mainClubId } = useContextSession();
  const { getStoreClubOnce } = useStoreClub();
  const [reportedIds, setReportedIds] = useState<string[]>([]);

  const load = useFocusLoad(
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
  // While the load has no value both are undefined, and the comments below become an empty list.
  const [article, club] = load.value ?? [];
  const reader = { athleteId, clubName: club?.name, reportedIds };

  const comment = async (text: string) => {
    if (!mainClubId) return;
    // Recognises the comment just sent in a freshly loaded article: same author, same text apart
    // from outer spaces, and an id that the article on screen does not have. Without the last test
    // an older "Thanks" would pass for the new one.
    const isNew = (message: BlogMessage) =>
      message.athleteId === athleteId &&
      message.text?.trim() === text.trim() &&
      !article?.messages.some(({ id }) => id === message.id);
    await sendOnce(
      `blogMessage ${blogArticleId} ${text}`,
      () => blogMessageCreate(mainClubId, blogArticleId, text),
      () => mapAnswer(getBlogArticle(blogArticleId), ({ messages }) => messages.find(isNew)),
    )[0];
  };

  const report = async (commentId: string) => {
    if (!mainClubId) return;
    await blogReportMessage(mainClubId, commentId)[0];
    // Reached only when the awaited report did not reject, so a failed report neither marks the
    // comment nor shows the toast.
    setReportedIds((ids) => [...ids, commentId]);
    showToast(localText.reportedToastMessage);
  };

  const comments = article?.messages.map((message) => toComment(message, reader)) ?? [];
  return { article, comments, load, isGone: isNotFound(load.error), comment, report };
}

export type Comment = BlogMessage & {
  isUserAuthor: boolean;
  /** Empty for the member's own comments. */
  displayName: string;
};

type Reader = { athleteId: string | null; clubName?: string; reportedIds: readonly string[] };

function toComment(message: BlogMessage, { athleteId, clubName, reportedIds }: Reader): Comment {
  // The first test matters when both ids are null: without it, a comment that has no athlete id
  // would count as the member's own.
  const isUserAuthor = Boolean(message.athleteId) && message.athleteId === athleteId;
  // A comment without an athlete id goes under the club's name. Missing parts are filtered out
  // before joining, so a first name alone gets no trailing space.
  const names = message.athleteId ? [message.clientFirstName, message.clientLastName] : [clubName];
  return {
    ...message,
    isUserAuthor,
    displayName: isUserAuthor ? '' : names.filter(Boolean).join(' '),
    clientHasReported: message.clientHasReported || reportedIds.includes(message.id),
  };
}

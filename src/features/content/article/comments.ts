/*
 * Prepares a stored message for display to one reader: whose it is, which name it shows and
 * whether it counts as reported.
 */
import type { BlogMessage } from '@/stores/blog/blogApi';

export type Comment = BlogMessage & {
  isUserAuthor: boolean;
  /** Empty for the member's own comments. */
  displayName: string;
};

type Reader = { athleteId: string | null; clubName?: string; reportedIds: readonly string[] };

export function toComment(
  message: BlogMessage,
  { athleteId, clubName, reportedIds }: Reader,
): Comment {
  // Without the first check, a null id on both sides would make a club comment the reader's own.
  const isUserAuthor = Boolean(message.athleteId) && message.athleteId === athleteId;
  // A message without an athlete speaks for the club. Missing name parts are dropped before
  // joining, so no stray space remains.
  const names = message.athleteId ? [message.clientFirstName, message.clientLastName] : [clubName];
  return {
    ...message,
    isUserAuthor,
    displayName: isUserAuthor ? '' : names.filter(Boolean).join(' '),
    clientHasReported: message.clientHasReported || reportedIds.includes(message.id),
  };
}

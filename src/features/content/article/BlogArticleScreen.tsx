/*
 * Shows one blog article with its comments in a single scrolling list, and lets the member comment
 * on it or report a comment. The outer component takes the article's id from the route and handles
 * what concerns the whole screen, such as the read mark. The inner one loads the article and shows
 * a notice, the loading state or the list. Scroll and layout events of the list feed both the
 * header and the decision to reveal the comment box. After a comment is sent, the article is
 * reloaded and the list scrolls to its end.
 */
import { Suspense, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { ScreenNotice } from '@/features/shared/ScreenNotice';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextBlogState } from '@/stores/content/StoreBlogProvider';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { NVLModalConfirm, type NVLModalConfirmHandle } from '@/ui/nvl/modal/NVLModalAlert';
import { NVLMediumProgress } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { BlogArticleCommentBubble, BlogArticleCommentInput } from './ArticleComments';
import { BlogArticleBlock, BlogArticleBody } from './BlogArticleBlock';
import { useArticleHeader } from './useArticleHeader';
import { type Comment, useBlogArticle } from './useBlogArticle';

/** A link to another article changes the parameter: nothing of the first one may stay. */
export function BlogArticleScreen({ route }: ScreenProps<'BlogArticleScreen'>) {
  useCloseOnClubChange();
  // The id is also the key of Article, so a new id mounts a new one, with its refs, its comment
  // box and its loaded data starting afresh.
  const { blogArticleId } = route.params;
  const { mainClubId } = useContextSession();
  // An effect event calls the latest markBlogArticleRead without making it a dependency, so the
  // effect runs on mount and on a change of club, not on every render.
  const markRead = useEffectEvent(useContextBlogState().markBlogArticleRead);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each club has a mark of its own
  useEffect(() => void markRead(), [mainClubId]);
  // The lazy renderer starts to download while the article is still loading, which shortens the
  // wait at the Suspense boundary below.
  useEffect(() => void BlogArticleBody.preload(), []);

  return (
    <NVLScreen>
      <Article key={blogArticleId} blogArticleId={blogArticleId} />
    </NVLScreen>
  );
}

function Article({ blogArticleId }: { blogArticleId: string }) {
  const { localText } = useTranslation('BlogArticleScreen');
  const { article, comments, load, isGone, comment, report } = useBlogArticle(blogArticleId);
  const scrollOffset = useArticleHeader(article);
  const [showsCommentBox, measure] = useCommentBoxReveal(Boolean(article?.answerEnable));

  const confirmation = useRef<NVLModalConfirmHandle>(null);
  // The report is sent only after displayConfirm has resolved. A rejection there skips it.
  const [askToReport] = useAction(async (commentId: string) => {
    await confirmation.current?.displayConfirm({
      title: localText.reportCommentTile,
      text: localText.reportCommentText,
      continueLabel: localText.reportCommentContinue,
    });
    await report(commentId);
  }, showFailure);

  const list = useRef<FlatList<Comment>>(null);
  // A ref and not state, because setting it must not render. It links a sent comment to the later
  // change of the list's height.
  const awaitsOwnComment = useRef(false);
  // If the comment is rejected, the flag stays unset, nothing reloads, and the error goes on to
  // the input that called.
  const sendComment = async (text: string) => {
    await comment(text);
    awaitsOwnComment.current = true;
    load.reload();
  };
  // The full content height lies beyond the last possible offset, so the list stops at its end:
  // with 2000 of content in a view of 700 that is 1300. The flag is cleared on every size change,
  // so images that load later do not pull the member down again.
  const showOwnComment = (_width: number, height: number) => {
    if (awaitsOwnComment.current) list.current?.scrollToOffset({ offset: height });
    awaitsOwnComment.current = false;
  };

  // An article that is there wins over isGone and the loading state, so the list stays while it
  // reloads.
  if (!article) {
    return isGone ? (
      <ScreenNotice icon="newspaper-remove" text={localText.articleNotFound} />
    ) : (
      <LoadState load={load} />
    );
  }
  return (
    <Suspense fallback={<NVLMediumProgress />}>
      <FlatList
        ref={list}
        data={comments}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={load.isReloading} onRefresh={load.reload} />}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          scrollOffset.setValue(contentOffset.y);
          measure({ offset: contentOffset.y });
        }}
        onLayout={({ nativeEvent: { layout } }) => measure({ visibleHeight: layout.height })}
        onContentSizeChange={showOwnComment}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <View
            onLayout={({ nativeEvent: { layout } }) => measure({ articleHeight: layout.height })}
          >
            <BlogArticleBlock article={article} />
          </View>
        }
        renderItem={({ item }) => (
          <BlogArticleCommentBubble comment={item} onReportPress={() => askToReport(item.id)} />
        )}
      />
      {showsCommentBox ? <BlogArticleCommentInput onSend={sendComment} /> : null}
      <NVLModalConfirm ref={confirmation} />
    </Suspense>
  );
}

/**
 * Each event reports one of these, in no fixed order. A missing one has not been measured yet.
 */
type Measures = { offset?: number; visibleHeight?: number; articleHeight?: number };

/**
 * Whether the member has reached the end of the article while its comments were open. The first
 * time at the end decides.
 */
function useCommentBoxReveal(areCommentsOpen: boolean) {
  // Undefined means not decided yet. Once it is true or false, later measures change nothing.
  const [isShown, setIsShown] = useState<boolean>();
  // Kept in a ref, because scroll events come many times a second and should not each cause a
  // render.
  const known = useRef<Measures>({});

  const measure = (measures: Measures) => {
    // Object.assign adds the new measure to the known ones and returns them all. The offset
    // defaults to 0, so an article that fits the view counts as read without any scrolling.
    const { offset = 0, visibleHeight, articleHeight } = Object.assign(known.current, measures);
    if (isShown !== undefined || !visibleHeight || !articleHeight) return;
    // With an article of 1000 in a view of 700, an offset of 300 is not yet enough and 301 is.
    if (offset + visibleHeight > articleHeight) setIsShown(areCommentsOpen);
  };
  // The second condition hides the box again if comments are closed after it was revealed.
  return [Boolean(isShown) && areCommentsOpen, measure] as const;
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingBottom: 16 } });

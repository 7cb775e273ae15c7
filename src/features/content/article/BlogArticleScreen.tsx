import { Suspense, useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { ScreenNotice } from '@/features/shared/ScreenNotice';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextBlogState } from '@/stores/blog/BlogStateProvider';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import type { NVLModalConfirmHandle } from '@/ui/nvl/modal/NVLModalConfirm';
import { NVLModalConfirm } from '@/ui/nvl/modal/NVLModalConfirm';
import { MediumProgress } from '@/ui/nvl/progress/MediumProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { BlogArticleBlock, BlogArticleBody } from './BlogArticleBlock';
import { BlogArticleCommentBubble } from './BlogArticleCommentBubble';
import { BlogArticleCommentInput } from './BlogArticleCommentInput';
import type { Comment } from './comments';
import { useArticleHeader } from './useArticleHeader';
import { useBlogArticle } from './useBlogArticle';
import { useCommentBoxReveal } from './useCommentBoxReveal';

/** A link to another article changes the parameter: nothing of the first one may stay. */
export function BlogArticleScreen({ route }: ScreenProps<'BlogArticleScreen'>) {
  useCloseOnClubChange();
  const { blogArticleId } = route.params;
  const { mainClubId } = useContextSession();
  const markRead = useEffectEvent(useContextBlogState().markBlogArticleRead);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each club has a mark of its own
  useEffect(() => void markRead(), [mainClubId]);
  useEffect(() => void BlogArticleBody.preload(), []);

  return (
    <NVLScreen>
      <Article key={blogArticleId} blogArticleId={blogArticleId} />
    </NVLScreen>
  );
}

function Article({ blogArticleId }: { blogArticleId: string }) {
  const { localText } = useTranslation('BlogArticleScreen');
  const { mainClubId } = useContextSession();
  const { article, comments, error, isGone, isReloading, reload, report } =
    useBlogArticle(blogArticleId);
  const scrollOffset = useArticleHeader(article);
  const [showsCommentBox, measure] = useCommentBoxReveal(Boolean(article?.answerEnable));

  const confirmation = useRef<NVLModalConfirmHandle>(null);
  const [askToReport] = useAction(async (commentId: string) => {
    await confirmation.current?.displayConfirm({
      title: localText.reportCommentTile,
      text: localText.reportCommentText,
      continueLabel: localText.reportCommentContinue,
    });
    await report(commentId);
  }, showFailure);

  const list = useRef<FlatList<Comment>>(null);
  const awaitsOwnComment = useRef(false);
  const loadOwnComment = () => {
    awaitsOwnComment.current = true;
    reload();
  };
  const showOwnComment = (_width: number, height: number) => {
    if (awaitsOwnComment.current) list.current?.scrollToOffset({ offset: height });
    awaitsOwnComment.current = false;
  };

  if (!article) {
    return isGone ? (
      <ScreenNotice icon="newspaper-remove" text={localText.articleNotFound} />
    ) : (
      <LoadState error={error} onRetry={reload} />
    );
  }
  return (
    <Suspense fallback={<MediumProgress />}>
      <FlatList
        ref={list}
        data={comments}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={isReloading} onRefresh={reload} />}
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
      {showsCommentBox && mainClubId ? (
        <BlogArticleCommentInput
          mainClubId={mainClubId}
          blogArticleId={blogArticleId}
          onSend={loadOwnComment}
        />
      ) : null}
      <NVLModalConfirm ref={confirmation} />
    </Suspense>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingBottom: 16 } });

import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import type { BlogArticle } from '@/stores/blog/blogApi';
import { ArticleCommentCount } from './ArticleCommentCount';
import { ArticleHeaderTitle } from './ArticleHeaderTitle';

/** Puts the article's title and its count of comments into the header. Returns what moves the title. */
export function useArticleHeader(article: BlogArticle | undefined): Animated.Value {
  const navigation = useNavigation<ScreenProps<'BlogArticleScreen'>['navigation']>();
  const [scrollOffset] = useState(() => new Animated.Value(0));

  useLayoutEffect(() => {
    if (!article) return navigation.setOptions({ headerTitle: undefined, headerRight: undefined });
    const { title, answerEnable, messageCount } = article;
    navigation.setOptions({
      headerTitle: ({ tintColor }) => (
        <ArticleHeaderTitle title={title} scrollOffset={scrollOffset} tintColor={tintColor} />
      ),
      headerRight: () => (answerEnable ? <ArticleCommentCount count={messageCount ?? 0} /> : null),
    });
  }, [navigation, article, scrollOffset]);

  return scrollOffset;
}

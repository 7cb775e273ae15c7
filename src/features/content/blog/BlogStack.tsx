/*
 * Registers the three blog screens and their titles in whichever stack the caller passes in, with
 * one set of options for the group.
 */
import { BlogArticleScreen } from '@/features/content/article/BlogArticleScreen';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { BlogHomeScreen } from './BlogHomeScreen';
import { BlogListScreen } from './BlogListScreen';

/** The screens of the blog, for the home's stack or for a tab of their own. */
export function BlogStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('BlogStack');
  // The navigator calls getComponent only when it renders the screen. A title given here fills the
  // header until the screen sets a headerTitle of its own, as useArticleHeader does.
  return (
    <Stack.Group {...useStackOptions()}>
      <Stack.Screen
        name="BlogHomeScreen"
        getComponent={() => BlogHomeScreen}
        options={{ title: localText.titleScreen }}
      />
      <Stack.Screen
        name="BlogListScreen"
        getComponent={() => BlogListScreen}
        options={{ title: localText.titleListBlogArticle }}
      />
      <Stack.Screen
        name="BlogArticleScreen"
        getComponent={() => BlogArticleScreen}
        options={{ title: localText.titleBlogArticle }}
      />
    </Stack.Group>
  );
}

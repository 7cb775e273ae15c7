/*
 * Draws the tile that opens the home of the blog, with a count of new articles if the club asks
 * for one.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextBlogState } from '@/stores/blog/BlogStateProvider';
import { FeatureTile, type TileProps } from './FeatureTile';

/** A club that gives it a subtitle, whichever, gets the number of new articles in its place. */
export function BlogButton(given: TileProps) {
  const { localText } = useTranslation('BlogButton');
  const { numberOfNewArticle } = useContextBlogState();
  // The subtitle works as a switch: any text turns the count on, and an empty or absent one leaves
  // the tile without a subtitle.
  const showsCount = given.subTitle !== undefined && given.subTitle !== '';
  const subTitle = showsCount ? fillPluralRules(localText.articleNumber, numberOfNewArticle) : null;
  return (
    <FeatureTile
      given={{ ...given, subTitle }}
      title={localText.title}
      icon="newspaper-variant"
      shade="c3"
      hasAltShade
      onPress={() => openRoute('BlogHomeScreen')}
    />
  );
}

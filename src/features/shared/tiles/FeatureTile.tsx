import { openRoute } from '@/app/navigation/openRoute';
import type { RouteCall } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import { NVLButtonIcon } from '@/ui/nvl/tiles/NVLButtonIcon';
import type { NVLShade } from '@/ui/theme/nvlShades';

/** What a club's template may set on a tile. Null is a value: it removes the tile's default. */
export type TileProps = {
  title?: string | null;
  subTitle?: string | null;
  iconName?: string | null;
  iconThemeShadeAlt?: NVLShade | null;
  /** A weaker `iconThemeShadeAlt`, on the tiles that know it. */
  themeShadeAlt?: NVLShade | null;
};

type TileLook = { icon: string; shade: NVLShade; hasAltShade?: boolean };

type FeatureTileProps = TileLook & {
  given: TileProps;
  title?: string;
  subTitle?: string;
  disabled?: boolean;
  onPress: () => void;
};

const givenOr = <T,>(given: T | null | undefined, byDefault: T): T | undefined =>
  given === undefined ? byDefault : (given ?? undefined);

/** The entry to one feature: its own texts and icon, under those that the club has given. */
export function FeatureTile(tile: FeatureTileProps) {
  const { given, icon, shade, hasAltShade, disabled, onPress } = tile;
  const name = givenOr(given.iconName, icon);
  const themeShadeAlt = hasAltShade
    ? (given.iconThemeShadeAlt ?? givenOr(given.themeShadeAlt, shade))
    : givenOr(given.iconThemeShadeAlt, shade);
  return (
    <NVLButtonIcon
      // An empty title keeps its line.
      title={givenOr(given.title, tile.title) || '\u00a0'}
      subTitle={givenOr(given.subTitle, tile.subTitle)}
      // One line would cut "Boutique du club" and its like on a narrow phone.
      numberOfLines={2}
      iconProps={name ? { name, themeShadeAlt } : undefined}
      disabled={disabled}
      onPress={onPress}
    />
  );
}

type TileRow = TileLook & {
  getTexts: (texts: Translations) => { title: string; subTitle?: string };
  route: RouteCall;
};

function PlainTile({ getTexts, route, ...tile }: TileRow & { given: TileProps }) {
  const { title, subTitle } = getTexts(useTranslation().localText);
  return (
    <FeatureTile {...tile} title={title} subTitle={subTitle} onPress={() => openRoute(...route)} />
  );
}

export const createTile = (row: TileRow) => (given: TileProps) => (
  <PlainTile {...row} given={given} />
);

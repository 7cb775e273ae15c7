/*
 * Turns a static row of icon, shade, texts and route into a tile component.
 */
import { openRoute } from '@/app/navigation/openRoute';
import type { RouteCall } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import { FeatureTile, type TileLook, type TileProps } from './FeatureTile';

type TileRow = TileLook & {
  getTexts: (texts: Translations) => { title: string; subTitle?: string };
  route: RouteCall;
};

/**
 * Being a component of its own, it may call the translation hook, so the texts are picked at
 * render and not when the row is declared.
 */
function PlainTile({ getTexts, route, ...tile }: TileRow & { given: TileProps }) {
  const { title, subTitle } = getTexts(useTranslation().localText);
  return (
    <FeatureTile {...tile} title={title} subTitle={subTitle} onPress={() => openRoute(...route)} />
  );
}

/**
 * Call it at module level: each call makes a new component type, which React would remount.
 */
export const createTile = (row: TileRow) => (given: TileProps) => (
  <PlainTile {...row} given={given} />
);

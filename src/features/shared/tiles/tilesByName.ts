import { BlogButton } from './BlogButton';
import { BodyReportButton } from './BodyReportButton';
import { BookingButton } from './BookingButton';
import * as plainTiles from './featureTiles';
import { MemberAreaButton } from './MemberAreaButton';
import { PlanningButton } from './PlanningButton';

/** Every tile, under the name by which templates, the menu and the fixed home ask for it. */
export const tilesByName = {
  ...plainTiles,
  BlogButton,
  BodyReportButton,
  BookingButton,
  MemberAreaButton,
  PlanningButton,
};

export type TileName = keyof typeof tilesByName;

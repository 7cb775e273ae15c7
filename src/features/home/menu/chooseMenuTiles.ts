/*
 * Decides which tiles the menu shows, in which order and in which column. A fixed list gives the
 * order and, for some tiles, a test against the club's offer; the club's button map can then hide
 * a tile or give it props. The result is plain data, and components are looked up by name
 * elsewhere.
 */
import type { TileName } from '@/features/shared/tiles/tilesByName';
import { readProps, type TemplateProps } from '@/features/template/readProps';
import type { CustomViewMap } from '@/stores/club/customView';

/**
 * The facts that the tests in columnWidget may use; a new kind of condition needs a field here.
 */
type Offer = { switches: CustomViewMap; hasVideos: boolean; hasBodyAnalyser: boolean };
export type MenuTile = { name: TileName | 'ClubButton'; props: TemplateProps };

const hasMemberArea = ({ switches }: Offer) => switches.memberAreaEnabled;

/**
 * The order here is the order on the screen, down the left column and then down the right. A name
 * without a test is offered to all clubs. Names must stay unique, since they become React keys.
 */
const columnWidget: [name: MenuTile['name'], isOffered?: (offer: Offer) => boolean][] = [
  ['ClubButton'],
  ['PlanningButton'],
  ['BookingButton'],
  ['TrainingButton'],
  ['ExerciceButton'],
  ['WorkoutButton'],
  ['WorkoutPackButton'],
  ['NutritionButton', ({ switches }) => switches.homeScreen0DisplayNutritionNavigation],
  ['CustomFormButton'],
  ['TimerButton'],
  ['ProductButton'],
  ['WorkoutPackReportButton'],
  ['BlogButton'],
  ['AccessCardButton', ({ switches }) => switches.accessCardEnabled],
  ['ShopButton', ({ switches }) => switches.homeScreen0DisplayShopNavigation],
  ['VodButton', ({ hasVideos }) => hasVideos],
  ['FormReportButton'],
  ['InvitationButton'],
  ['PartnerButton'],
  ['ScanQrCodeButton'],
  ['WorkoutReportListButton'],
  ['MemberAreaButton', hasMemberArea],
  ['BodyReportButton', ({ hasBodyAnalyser }) => hasBodyAnalyser],
  ['ShopResamaniaButton', hasMemberArea],
  ['InvoiceButton', hasMemberArea],
  ['MandateButton', hasMemberArea],
];

/** Menu templates know the history tile under a name of its own. */
const keyOf = (name: MenuTile['name']) =>
  name === 'WorkoutReportListButton' ? 'NavWorkoutReportList' : name;

/** The tiles that the club offers and has not hidden. An odd one goes to the right. */
export function chooseMenuTiles(
  offer: Offer,
  buttonMap: Record<string, unknown>,
): [left: MenuTile[], right: MenuTile[]] {
  // Only a literal false hides a tile; a missing key keeps it. The fallback to true is meant for
  // names without a test, so a test has to return a real boolean: undefined would count as
  // offered.
  const tiles = columnWidget
    .filter(([name, isOffered]) => (isOffered?.(offer) ?? true) && buttonMap[keyOf(name)] !== false)
    .map(([name]) => ({ name, props: readProps(buttonMap[keyOf(name)]) }));
  // Split after the filter, so hiding one tile can move others across. With 17 tiles the left gets
  // 8 and the right 9; with 16 both get 8.
  const half = Math.floor(tiles.length / 2);
  return [tiles.slice(0, half), tiles.slice(half)];
}

// The tiles that load nothing: each is its texts, its icon and the screen that it opens.
import { createTile } from './FeatureTile';

/**
 * The export name doubles as the tile's name, because tilesByName spreads this whole module.
 * Renaming a constant renames the tile, and whatever else is exported here becomes a tile name
 * too.
 */
export const AccessCardButton = createTile({
  getTexts: (texts) => ({ title: texts.AccessCardButton.title }),
  icon: 'qrcode',
  shade: 'c2',
  hasAltShade: true,
  route: ['AccessCardScreen'],
});

/**
 * Without hasAltShade, a given themeShadeAlt is ignored and only iconThemeShadeAlt can change the
 * shade.
 */
export const CustomFormButton = createTile({
  getTexts: (texts) => ({ title: texts.CustomFormButton.title }),
  icon: 'clipboard-text-multiple-outline',
  shade: 'c3',
  route: ['CustomFormScreen'],
});

export const ExerciceButton = createTile({
  // Only the title is taken from the translations, so a subtitle appears only when the template
  // gives one.
  getTexts: (texts) => ({ title: texts.ExerciceButton.title }),
  icon: 'clipboard-text-outline',
  shade: 'c3',
  hasAltShade: true,
  route: ['ExerciseListScreen'],
});

export const FormReportButton = createTile({
  getTexts: (texts) => ({ title: texts.FormReportButton.title }),
  icon: 'account-heart-outline',
  shade: 'c3',
  hasAltShade: true,
  route: ['FormReportScreen'],
});

export const InvitationButton = createTile({
  getTexts: (texts) => ({ title: texts.InvitationButton.title }),
  icon: 'account-plus',
  shade: 'c1',
  hasAltShade: true,
  route: ['InviteScreen'],
});

/**
 * Goes through MemberAreaGate, which receives the invoice list as the route to follow.
 */
export const InvoiceButton = createTile({
  getTexts: (texts) => ({ title: texts.InvoiceButton.title }),
  icon: 'file-document-outline',
  shade: 'c1',
  hasAltShade: true,
  route: ['MemberAreaGate', { nextRoute: 'InvoiceListScreen' }],
});

/**
 * Uses the same gate as InvoiceButton, with another nextRoute.
 */
export const MandateButton = createTile({
  getTexts: (texts) => ({ title: texts.MandateButton.title }),
  icon: 'bank-outline',
  shade: 'c3',
  hasAltShade: true,
  route: ['MemberAreaGate', { nextRoute: 'MandateListScreen' }],
});

/**
 * Like CustomFormButton, it does not respond to themeShadeAlt.
 */
export const NutritionButton = createTile({
  getTexts: (texts) => ({ title: texts.NutritionButton.title }),
  icon: 'food-variant',
  shade: 'c3',
  route: ['NutritionGate'],
});

export const PartnerButton = createTile({
  getTexts: (texts) => ({ title: texts.PartnerButton.title }),
  icon: 'ticket',
  shade: 'c3',
  hasAltShade: true,
  route: ['PartnersScreen'],
});

export const ProductButton = createTile({
  // The text key is productTitle here, not title as in most rows.
  getTexts: (texts) => ({ title: texts.ProductButton.productTitle }),
  icon: 'cards',
  shade: 'c2',
  hasAltShade: true,
  route: ['ProductScreen'],
});

export const ScanQrCodeButton = createTile({
  // The whole text object is returned, so a subTitle in the translations reaches the tile as its
  // default.
  getTexts: (texts) => texts.ScanQrCodeButton,
  icon: 'qrcode-scan',
  shade: 'c4',
  hasAltShade: true,
  route: ['QrCodeScanScreen'],
});

/**
 * Opens the shop by its own gate, whereas ShopResamaniaButton passes through the member area.
 */
export const ShopButton = createTile({
  getTexts: (texts) => ({ title: texts.ShopButton.title }),
  icon: 'shopping',
  shade: 'c5',
  hasAltShade: true,
  route: ['ShopGate'],
});

/**
 * A separate tile from ShopButton, with its own text, icon and shade; the product list is handed
 * to MemberAreaGate as nextRoute.
 */
export const ShopResamaniaButton = createTile({
  getTexts: (texts) => ({ title: texts.ShopResamaniaButton.title }),
  icon: 'shopping-outline',
  shade: 'c2',
  hasAltShade: true,
  route: ['MemberAreaGate', { nextRoute: 'ShopResamaniaProductListScreen' }],
});

export const TimerButton = createTile({
  // The key is timerTitle in this section of the translations.
  getTexts: (texts) => ({ title: texts.TimerButton.timerTitle }),
  icon: 'timer',
  shade: 'c2',
  hasAltShade: true,
  route: ['TimerScreen'],
});

export const TrainingButton = createTile({
  getTexts: (texts) => ({ title: texts.TrainingButton.title }),
  icon: 'dumbbell',
  shade: 'c1',
  hasAltShade: true,
  route: ['WorkoutHomeScreen'],
});

export const VodButton = createTile({
  getTexts: (texts) => ({ title: texts.VodButton.title }),
  icon: 'television-play',
  shade: 'c3',
  hasAltShade: true,
  route: ['VideoLibrarySelectionScreen'],
});

export const WorkoutButton = createTile({
  getTexts: (texts) => ({ title: texts.WorkoutButton.title }),
  icon: 'weight-lifter',
  shade: 'c1',
  hasAltShade: true,
  route: ['WorkoutListScreen'],
});

/**
 * Has no hasAltShade, unlike WorkoutPackReportButton, so the two differ in how they treat a
 * template's themeShadeAlt.
 */
export const WorkoutPackButton = createTile({
  // The key is workoutPackTitle in this section.
  getTexts: (texts) => ({ title: texts.WorkoutPackButton.workoutPackTitle }),
  icon: 'clipboard-list-outline',
  shade: 'c1',
  route: ['WorkoutPackListScreen'],
});

export const WorkoutPackReportButton = createTile({
  getTexts: (texts) => ({ title: texts.WorkoutPackReportButton.title }),
  icon: 'clipboard-list',
  shade: 'c1',
  hasAltShade: true,
  route: ['WorkoutPackReportListScreen'],
});

export const WorkoutReportListButton = createTile({
  // Passes title and subTitle together, as ScanQrCodeButton does.
  getTexts: (texts) => texts.WorkoutReportListButton,
  icon: 'history',
  shade: 'c5',
  hasAltShade: true,
  route: ['WorkoutReportListScreen'],
});

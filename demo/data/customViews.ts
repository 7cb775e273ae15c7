import { ownAddress } from '../http/ownAddress.ts';
import { iconPicture } from '../pictures/addresses.ts';
import { antenneHome, halleVapeurHome, harbourLaneHome, quaiNeufHome } from './homeTemplates.ts';

type Template = { components: unknown[] };
type TabName = 'home' | 'training' | 'planning' | 'memberArea' | 'blog' | 'notification' | 'menu';

/** How a club shapes the app. What it leaves out takes the app's own defaults. */
export type CustomView = {
  themeColor: string;
  customViewMap?: Record<string, unknown>;
  customHomeTemplate?: Template;
  customTrainingTemplate?: Template;
  customMemberAreaTemplate?: Template;
  customRestrictedAreaTemplate?: Template;
  customMenuTemplate?: Template & { buttonMap?: Record<string, unknown> };
  customBottomTabs?: { tabs: { name: TabName | '' }[] };
  customLabels?: { views: Record<string, Record<string, string>> };
  commonConfig?: { youtubeBaseUrl?: string };
};

/** The app's five tabs, of which a club chooses the third and the fourth. */
const tabs = (third: TabName | '', fourth: TabName | ''): CustomView['customBottomTabs'] => ({
  tabs: [
    { name: 'home' },
    { name: 'training' },
    { name: third },
    { name: fourth },
    { name: 'menu' },
  ],
});

const everythingOn = {
  accessCardEnabled: true,
  memberAreaEnabled: true,
  resamaniaDueEnabled: true,
  subscriptionTerminationEnabled: true,
  homeScreen0DisplayShopNavigation: true,
  homeScreen0DisplayNutritionNavigation: true,
  planningEnableOpenSlotSection: true,
  planning0PlanningExternalLinkDisplay: true,
  planning0DisplayAddAllClientRelatedCompaniesButton: true,
  workoutDetailScreen0ExportPdfWorkout: true,
};

export const customViews = {
  /** Everything switched on, a home of its own, planning and member area in the tabs. */
  halleVapeur: {
    themeColor: '#c2410c',
    customBottomTabs: tabs('planning', 'memberArea'),
    customViewMap: {
      ...everythingOn,
      system0PaletteColorOverload: ['#0f766e', '#b45309', '#2563eb', '#be185d'],
    },
    customHomeTemplate: { components: halleVapeurHome },
    customTrainingTemplate: {
      components: ['WorkoutPackWidget', 'WorkoutWidget', ['ExerciceButton', 'TimerButton']],
    },
    customMemberAreaTemplate: {
      components: ['InvoiceWidget', ['MandateButton', 'ShopResamaniaButton']],
    },
    customMenuTemplate: {
      components: ['https://halle-vapeur.example/faq Questions fréquentes'],
      buttonMap: {
        TimerButton: { title: 'Chrono' },
        PartnerButton: false,
        ShopResamaniaButton: { title: 'Formules' },
      },
    },
    customLabels: {
      views: {
        AccessCardScreen: {
          clubInformation: 'Présentez le code au portillon, écran vers le haut.',
        },
      },
    },
    commonConfig: { youtubeBaseUrl: 'https://www.youtube-nocookie.com' },
  },

  /** The app as it comes, but for the colour and the access card. */
  preau: {
    themeColor: '#0f766e',
    customViewMap: { accessCardEnabled: true },
  },

  /** A booking club: planning first, bare rows, a short menu. */
  quaiNeuf: {
    themeColor: '#2563eb',
    customBottomTabs: tabs('planning', 'notification'),
    customViewMap: {
      accessCardEnabled: true,
      planning0NVLCourseListHideFulledCourse: true,
      planning0NVLBookingButtonHideIndicationLabel: true,
      planning0PVLBookingButtonHideWaitListIndicationLabel: true,
      clubDetail0HideInvitation: true,
      reviewSkipBooking: true,
      homeScreen0VideoLibrarySelectionLabel: 'Replay - Tutos - Présentations',
      // The app accepts these two only as one of its editions words them.
      homeScreen0VideoLibrarySectionLabel: 'Le club chez vous',
      homeScreen0VideoCustomLibraryLabel: 'Les vidéos de l’équipe',
    },
    customHomeTemplate: { components: quaiNeufHome },
    customMenuTemplate: {
      components: [],
      buttonMap: {
        ExerciceButton: false,
        WorkoutPackButton: false,
        CustomFormButton: false,
        FormReportButton: false,
        ScanQrCodeButton: false,
        NavWorkoutReportList: false,
      },
    },
  },

  /** One tab only, a shop to look at, colours of its own on the cards. */
  atelierGaronne: {
    themeColor: '#7c3aed',
    customBottomTabs: tabs('blog', ''),
    customViewMap: {
      homeScreen0DisplayShopNavigation: true,
      homeScreen0DisplayShopAsCatalog: true,
      clubDetail0DisplayTabMemberShip: false,
      system0SecondaryColors: {
        emphasisSurface: { light: '#ede9fe', dark: '#2e1065' },
        validatedSurface: { light: '#dcfce7', dark: '#14532d' },
      },
    },
  },

  /** Members whose registration isn't finished see the restricted area. */
  canopee: {
    themeColor: '#15803d',
    customBottomTabs: tabs('memberArea', 'planning'),
    customViewMap: {
      restrictedAreaEnabled: true,
      accessCardEnabled: true,
      memberAreaEnabled: true,
      resamaniaAreaHideMandatCreation: true,
      hideStartingDateCounter: true,
    },
    customRestrictedAreaTemplate: {
      components: [
        'txt En attendant',
        `img ${iconPicture(['potted-plant', 'herb', 'butterfly'], { tint: 'green', aspect: 2.3 })} 1 2.3`,
        ['MemberAreaButton', 'ShopButton'],
        'https://canopee.example/premiers-pas Bien commencer',
      ],
    },
  },

  /** The main demo club: everything switched on, in English. */
  harbourLane: {
    themeColor: '#be123c',
    customBottomTabs: tabs('planning', 'memberArea'),
    customViewMap: {
      ...everythingOn,
      // No dues banner here: a link leads to Léa's dues. Halle Vapeur shows the banner.
      resamaniaDueEnabled: false,
      system0PaletteColorOverload: ['#be123c', '#0e7490', '#ea580c', '#2563eb'],
    },
    customHomeTemplate: { components: harbourLaneHome },
    customMenuTemplate: {
      components: [
        {
          name: 'ButtonLabelLink',
          props: {
            title: 'House rules',
            iconName: 'anchor',
            iconThemeShadeAlt: 'c2',
            url: ownAddress('mentions/terms'),
          },
        },
      ],
      // Left alone, both shops would be called "Club Shop".
      buttonMap: { ShopResamaniaButton: { title: 'Plans & passes' } },
    },
    customLabels: {
      views: { AccessCardScreen: { clubInformation: 'Hold the code under the lamp by the door.' } },
    },
  },

  salaNorte: {
    themeColor: '#a16207',
    customBottomTabs: tabs('notification', 'planning'),
    customViewMap: { accessCardEnabled: true, homeScreen0DisplayNutritionNavigation: true },
    customTrainingTemplate: { components: ['ExerciseWidget', 'WorkoutPackWidgetHeap'] },
  },

  casaDoCais: {
    themeColor: '#0369a1',
    customBottomTabs: tabs('planning', 'blog'),
    customViewMap: { accessCardEnabled: true },
  },

  /** A club without walls. */
  antenne: {
    themeColor: '#4a76a3',
    customViewMap: { clubDetail0HideInvitation: true },
    customHomeTemplate: { components: antenneHome },
  },

  summitWorks: {
    themeColor: '#6160ec',
    customBottomTabs: tabs('planning', 'blog'),
    customViewMap: everythingOn,
  },
} satisfies Record<string, CustomView>;

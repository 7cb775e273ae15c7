type VideoLibrary = {
  /** Place of its title in the catalog's list of library titles. */
  id: number;
  title: string;
  name: string;
  pictureName: string;
  category: 'folder' | 'list' | 'live';
  uri?: string;
};

type ExerciseWidgetPicture = `customImageExerciseWidgetMuscle${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`;

/** Settings of one club chain's app, fixed when it is built. Pictures are addresses. */
export type Edition = {
  mainColor: string;
  appStoreUrl?: string;
  customImageLoginScreen?: string;
  customImageVodVideoImage?: string;
  customImageVodVimeoImage?: string;
  customImageVideoLibraryLive?: string;
  customImageVodVideoImageSpecial1?: string;
  customImageVodVideoImageSpecial2?: string;
  customImageVodVideoImageSpecial3?: string;
  customImageNutritionIntro?: string;
  customVideoLibraryList?: VideoLibrary[];
  customVodLibraryLabelVimeo?: string;
  customVodLibrarySectionLabel?: string;
  /** A club is joined by its code; there is no list to choose from. */
  clubSelectionJoinCodeMode?: boolean;
  /** Clubs are listed only in answer to a search or near the member. */
  clubSelectionShowAllClubsWithSearch?: boolean;
  clubSelectionHideGeolocation?: boolean;
  /** Language tag → catalog section → key → text, laid over the app's own texts. */
  bundleTranslation?: Record<string, Record<string, Record<string, unknown>>>;
} & { [picture in ExerciseWidgetPicture]?: string };

const vireloft: Edition = { mainColor: '#529496' };

const harbour: Edition = {
  mainColor: '#B3432F',
  clubSelectionShowAllClubsWithSearch: true,
  bundleTranslation: {
    'fr-FR': { CoreTabNavigator: { trainingTab: 'Mes séances' } },
    'en-GB': { CoreTabNavigator: { trainingTab: 'My sessions' } },
  },
};

/** Its clubs hand out codes, and appear in no list. */
const antenne: Edition = { mainColor: '#3D5A99', clubSelectionJoinCodeMode: true };

/** The editions by application id. An id that is not listed gives an app with its defaults. */
export const editionList: Record<string, Edition> = {
  'com.vireloft.demo': vireloft,
  'com.vireloft.demo.staging': vireloft,
  'com.vireloft.harbour': harbour,
  'com.vireloft.antenne': antenne,
};

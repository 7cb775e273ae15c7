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
  /** Clubs are listed only for a search or near the member. */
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

/** Gives the video libraries names of its own. */
const rives: Edition = {
  mainColor: '#0E7490',
  customVodLibrarySectionLabel: 'Le club chez vous',
  customVodLibraryLabelVimeo: 'Les vidéos de l’équipe',
};

/** Has pictures of its own, and offers three folders of the club's videos as libraries. */
function createQuai(server: string): Edition {
  const picture = (path: string) => `${server}pictures/${path}.svg`;
  const bodyPart = (pose: string) => picture(`figure/indigo-deep-100/${pose}`);
  const library = (tint: string, pose: string) => picture(`figure/${tint}-deep-178/${pose}`);
  const folder = (place: number) =>
    ({ name: 'vimeo', category: 'list', uri: `/folders/vimeo/${place}` }) as const;
  return {
    mainColor: '#1D4ED8',
    clubSelectionHideGeolocation: true,
    customImageLoginScreen: picture('figure/indigo-deep-150/pull-up'),
    customImageNutritionIntro: picture('icons/indigo-deep-150/blueberries_fish_lemon'),
    customImageExerciseWidgetMuscle1: bodyPart('crunch'),
    customImageExerciseWidgetMuscle2: bodyPart('push-up'),
    customImageExerciseWidgetMuscle3: bodyPart('pull-up'),
    customImageExerciseWidgetMuscle4: bodyPart('lateral-raise'),
    customImageExerciseWidgetMuscle5: bodyPart('dumbbell-curl'),
    customImageExerciseWidgetMuscle6: bodyPart('dip'),
    customImageExerciseWidgetMuscle7: bodyPart('squat'),
    customImageExerciseWidgetMuscle8: bodyPart('glute-bridge'),
    customImageExerciseWidgetMuscle9: bodyPart('romanian-deadlift'),
    customImageVodVideoImage: library('indigo', 'jumping-jack'),
    customImageVodVimeoImage: library('indigo', 'rower'),
    customImageVideoLibraryLive: library('rose', 'high-knees'),
    customImageVodVideoImageSpecial1: library('sky', 'kettlebell-swing'),
    customImageVodVideoImageSpecial2: library('violet', 'boxing'),
    customImageVodVideoImageSpecial3: library('teal', 'deadlift'),
    customVideoLibraryList: [
      { id: 0, title: 'Club', name: 'vimeo', category: 'folder', pictureName: 'PictureVimeo' },
      { id: 1, title: 'Club', name: 'clubVOD', category: 'list', pictureName: 'PictureDefault' },
      { id: 2, title: 'Coaches', ...folder(4), pictureName: 'PictureVideoLibrarySpecial1' },
      { id: 3, title: 'Disciplines', ...folder(5), pictureName: 'PictureVideoLibrarySpecial2' },
      { id: 4, title: 'Tutorials', ...folder(1), pictureName: 'PictureVideoLibrarySpecial3' },
      {
        id: 6,
        title: 'Live',
        name: 'live',
        category: 'live',
        pictureName: 'PictureVideoLibraryLive',
      },
    ],
  };
}

/**
 * The editions by application id, with their pictures on `server`. An id that is not listed gives
 * an app with its defaults.
 */
export const listEditions = (server = ''): Record<string, Edition> => ({
  'com.vireloft.demo': vireloft,
  'com.vireloft.demo.staging': vireloft,
  'com.vireloft.harbour': harbour,
  'com.vireloft.antenne': antenne,
  'com.vireloft.rives': rives,
  'com.vireloft.quai': createQuai(server),
});

/*
 * Loads one class by the route's parameters and lays out its whole detail screen. Until the class
 * is there, a load state fills the screen; afterwards the same class object is handed down to the
 * picture head, the actions, the booking status, the information and description cards, and the
 * booking button at the foot. Bookings load separately and don't hold the class back. The smaller
 * components below derive what they show from the class and leave out the parts it has no data
 * for.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useThumbnailPictureVideo } from '@/app/media/getExerciseThumbnail';
import { getURLPicturePath, videoLinkParser } from '@/app/media/webAddresses';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { DateUtils } from '@/localization/DateUtils';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize, fillString } from '@/localization/textFunctions';
import { useBookings } from '@/stores/booking/StoreBookingProvider';
import { getLiveSeance, getSeance, type Seance } from '@/stores/seance/seanceApi';
import { PVLTagCircle } from '@/ui/pvl/badges/PVLTagLabel';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLImageRounded } from '@/ui/pvl/pictures/PVLImageRounded';
import { PVLShadowInside } from '@/ui/pvl/pictures/PVLShadowInside';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { fadingHeight, PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { usePicture } from '@/ui/shared/pictures/usePicture';
import { getMinutes, getRoomName, getSeanceColor } from '../seanceFacts';
import { CourseBookingStatus, PVLCourseBookingButton } from '../status/CourseBookingStatus';
import { CourseActionBar } from './CourseActionBar';

export function CourseDetailsScreen({ route }: ScreenProps<'CourseDetailsScreen'>) {
  const { seanceId, vlClubId, isLive } = route.params;
  // The live flag picks the request function, which then gets the same two ids. Without a class id
  // no request is made. All three parameters are dependencies, because a change in any one of them
  // asks for a different class.
  const load = useLoad(
    () => (seanceId ? (isLive ? getLiveSeance : getSeance)(seanceId, vlClubId) : null),
    [seanceId, vlClubId, isLive],
    { retriesOffline: true },
  );
  const seance = load.value;
  // The status and the button only listen. This asks for the bookings when they are stale.
  const bookings = useBookings();

  // This return has to stay below the hooks above, since React needs them called in the same order
  // before and after the class arrives.
  if (!seance) {
    return (
      <PVLScreen themeShade="s2">
        <LoadState load={load} />
      </PVLScreen>
    );
  }
  // A missing bookings value adds just a line above the content, so the class can be read while
  // bookings load or after they fail. The booking button stands outside the scroll view and stays
  // in place while the cards move.
  return (
    <PVLScreen themeShade="s2">
      {bookings.value ? null : <LoadState as="line" load={bookings} />}
      <ScrollView contentContainerStyle={styles.content}>
        <CourseThumbnail picture={seance.display?.picture}>
          <CourseThumbnailDetail seance={seance} />
        </CourseThumbnail>
        <CourseActionBar seance={seance} />
        <View style={styles.cards}>
          <CourseBookingStatus seance={seance} />
          <CourseDetailInformation seance={seance} />
          <CourseDescription seance={seance} />
        </View>
      </ScrollView>
      <PVLScreenFoot themeShade="s2">
        <PVLCourseBookingButton item={seance} />
      </PVLScreenFoot>
    </PVLScreen>
  );
}

type CourseThumbnailProps = {
  picture?: string | null;
  /**
   * Optional, and handed to the same hook as the picture, which gets both to work out the sources.
   */
  videoUrl?: string | null;
  children?: ReactNode;
};

/**
 * Kept outside the component so that every render passes the same array.
 */
const shadeOpacities = [0, 0.05, 0.85];

/** The picture at the head of a class, with its children laid over its foot. */
function CourseThumbnail({ picture, videoUrl, children }: CourseThumbnailProps) {
  // The sources may still be undefined here, which is not the same as an empty list: undefined
  // gives a height of at least 320, [] gives 192, and a list with entries gives 320. The head thus
  // shrinks only once it is known that there is no picture.
  const [sources] = useThumbnailPictureVideo({ picture, videoUrl });
  // While this gives no image, the coloured surface and its shade stand alone and the children
  // keep their place. The image and the shade fill the surface absolutely, so they add nothing to
  // its height.
  const image = usePicture(sources);
  return (
    <PVLViewSurface
      themeShade="c1"
      style={[styles.block, { minHeight: sources?.length === 0 ? 192 : 320 }]}
    >
      <PVLShadowInside opacities={shadeOpacities} style={StyleSheet.absoluteFill}>
        {image ? <Image {...image} style={StyleSheet.absoluteFill} /> : null}
      </PVLShadowInside>
      {children}
    </PVLViewSurface>
  );
}

const playIcon = { name: 'play-circle', size: 32 };

/** What stands over the picture of a class. */
function CourseThumbnailDetail({ seance }: { seance: Seance }) {
  const { localText } = useTranslation('CourseThumbnailDetail');
  // The button's title comes from another text group than the rest of this component, hence the
  // second call.
  const { playVideo } = useTranslation('General').localText;
  // The empty object lets a class without a description pass through: both fields are then
  // undefined, and neither the button nor the intensity appears.
  const { video, intensity } = seance.description ?? {};
  const minutes = getMinutes(seance);
  // A missing or zero number leaves a falsy entry, which the filter removes before joining. With
  // 45 minutes and no intensity the line holds the duration alone, without a dangling dot; with
  // both, the dot stands between them.
  const facts = [
    minutes && fillPluralRules(localText.timeInMinutes, minutes),
    intensity && fillString(localText.intensity, intensity),
  ];

  // A video address alone is not enough for the button: the parser must also recognise it, so that
  // no press opens the player with a link it can't read. The player gets the original address, not
  // the parser's result.
  return (
    <View style={styles.summary}>
      {video && videoLinkParser(video) ? (
        <PVLButton
          tag="t"
          size="s"
          themeShade="sb"
          title={playVideo}
          iconR={playIcon}
          onPress={() => openRoute('EmbedVideoPlayerScreen', { url: video, title: seance.name })}
          style={styles.video}
        />
      ) : null}
      <PVLLabel tag="h4" themeShade="sb">
        {seance.name}
      </PVLLabel>
      <View style={styles.facts}>
        <PVLTagCircle color={getSeanceColor(seance)} />
        <PVLLabel empty tag="s1" themeShade="sb">
          {facts.filter(Boolean).join('  ·  ')}
        </PVLLabel>
      </View>
    </View>
  );
}

/**
 * One width for the icon column, the portrait and the blank disc keeps the labels of all rows
 * aligned.
 */
const iconColumnWidth = 40;

/** Who gives a class, where and when. */
function CourseDetailInformation({ seance }: { seance: Seance }) {
  const { localText } = useTranslation('CourseDetailInformation');
  const { coach, coachPicture, club, room, description } = seance;
  // Zero calories are treated like none: the separator goes, and the row gets '' and disappears.
  const calories = description?.calories;
  const starts = seance.starts ?? null;
  // Stands at the start of the coach's row, with a blank disc when there is no picture. Row
  // ignores it when the coach's name is missing.
  const portrait = coachPicture ? (
    <PVLImageRounded source={getURLPicturePath(coachPicture)} size={iconColumnWidth} />
  ) : (
    <PVLViewSurface themeShade="b1" style={styles.noPortrait} />
  );

  // Only the separators are guarded here, because Row already drops itself without a value. The
  // date serves as label and the time as value, both formatted from the same start.
  return (
    <PVLViewSurface themeShade="s1" style={styles.information}>
      <Row icon={portrait} label={localText.coach} value={coach} />
      {coach ? <PVLSeparator /> : null}
      <Row icon="map-marker-outline" label={localText.club} value={club?.name} />
      <Row icon="dots-square" label={localText.room} value={getRoomName(room)} />
      <Row
        icon="calendar-range"
        label={capitalize(DateUtils.format(starts, localText.dateFormat))}
        value={DateUtils.format(starts, localText.timeFormat)}
      />
      {calories ? <PVLSeparator /> : null}
      <Row icon="fire" value={calories ? fillString(localText.caloriesFormat, calories) : ''} />
    </PVLViewSurface>
  );
}

/**
 * The icon may be an icon name or a finished node; Row tells them apart by checking for a string.
 */
type RowProps = { icon: ReactNode; label?: string; value: string | null | undefined };

function Row({ icon, label, value }: RowProps) {
  // Null, undefined and '' all remove the row with its icon and label, which lets the callers pass
  // optional facts unchecked.
  if (!value) return null;
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        {typeof icon === 'string' ? <PVLIcon name={icon} size={24} odd="t2" /> : icon}
      </View>
      <PVLLabel empty tag="b1" odd="t2" style={styles.label}>
        {label}
      </PVLLabel>
      <PVLLabel tag="b2" textAlign={label ? 'right' : 'left'} flex={1}>
        {value}
      </PVLLabel>
    </View>
  );
}

function CourseDescription({ seance }: { seance: Seance }) {
  const { localText } = useTranslation('CourseDescription');
  const detail = seance.description?.detail;
  // Blank text is treated as no text, so the card never shows a heading over an empty body.
  if (typeof detail !== 'string' || !detail.trim()) return null;
  return (
    <PVLViewSurface themeShade="s1" style={styles.card}>
      <PVLLabel tag="h6">{localText.seanceDescriptionHeader}</PVLLabel>
      <PVLLabel tag="b1">{detail.trim()}</PVLLabel>
    </PVLViewSurface>
  );
}

/**
 * The bottom padding of the content uses the foot's own fadingHeight, so the last card can be
 * scrolled clear of the fade. The label's 60% limit leaves room for the value beside it.
 */
const styles = StyleSheet.create({
  content: { gap: 8, paddingBottom: fadingHeight },
  cards: { gap: 8, paddingHorizontal: 16 },
  block: { justifyContent: 'flex-end', borderRadius: 0, paddingTop: 56 },
  card: { gap: 8, padding: 16 },
  summary: { gap: 4, padding: 16 },
  video: { alignSelf: 'flex-start', marginLeft: -12 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  information: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: iconColumnWidth, alignItems: 'center' },
  label: { maxWidth: '60%' },
  noPortrait: { width: iconColumnWidth, height: iconColumnWidth, borderRadius: iconColumnWidth },
});

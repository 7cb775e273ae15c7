/*
 * Lists the coach, club, room, time and calories of a class as rows on one card. The component
 * prepares an icon, a label and a value for each row, and Row decides by the value whether
 * anything is drawn. Missing facts therefore need no check of their own, except where a separator
 * depends on them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getURLPicturePath } from '@/app/media/getURLPicturePath';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize, fillString } from '@/localization/textFunctions';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLImageRounded } from '@/ui/pvl/pictures/PVLImageRounded';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { getRoomName } from '../seanceFacts';

/**
 * Shared by the icon column, the portrait and its placeholder, so the labels line up whether a row
 * starts with a picture or an icon.
 */
const iconColumnWidth = 40;

/** Who gives a class, where and when. */
export function CourseDetailInformation({ seance }: { seance: Seance }) {
  const { localText } = useTranslation('CourseDetailInformation');
  const { coach, coachPicture, club, room, description } = seance;
  // Zero counts as missing: it hides the separator and passes '' to Row, which then draws nothing.
  // The check comes before fillString so that the format is not filled without a number.
  const calories = description?.calories;
  const starts = seance.starts ?? null;
  // The blank disc keeps the coach's row in shape when there is a name but no picture. Without a
  // coach, Row drops the portrait too.
  const portrait = coachPicture ? (
    <PVLImageRounded source={getURLPicturePath(coachPicture)} size={iconColumnWidth} />
  ) : (
    <PVLViewSurface themeShade="b1" style={styles.noPortrait} />
  );

  return (
    <PVLViewSurface themeShade="s1" style={styles.card}>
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
 * A string icon is taken as an icon name; other nodes are drawn as they are, as with the portrait.
 */
type RowProps = { icon: ReactNode; label?: string; value: string | null | undefined };

function Row({ icon, label, value }: RowProps) {
  // The value alone decides, so a label without a value leaves no half-empty row. A value without
  // a label, such as the calories, is aligned left instead of right.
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

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: iconColumnWidth, alignItems: 'center' },
  label: { maxWidth: '60%' },
  noPortrait: { width: iconColumnWidth, height: iconColumnWidth, borderRadius: iconColumnWidth },
});

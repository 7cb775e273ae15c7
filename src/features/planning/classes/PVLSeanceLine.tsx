import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useIsTextLarge';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { PVLShade } from '@/ui/theme/pvlShades';
import { getRoomName } from '../seanceFacts';
import type { BookingStatus } from '../status/bookingStatus';
import { PVLBookingButton } from '../status/PVLBookingButton';
import { useBookingStatus } from '../status/useBookingStatus';
import { SeancePicture } from './SeancePicture';
import { SeanceTime } from './SeanceTime';

type PVLSeanceLineProps = {
  item: Seance;
  onPress: (item: Seance) => void;
  displayClub?: boolean;
};

const shades: Partial<Record<BookingStatus, PVLShade>> = { booked: 'ss', waiting: 's2' };

/** The row of one class. */
export function PVLSeanceLine({ item, onPress, displayClub = false }: PVLSeanceLineProps) {
  const { localText } = useTranslation('PVLSeanceLine');
  const [status] = useBookingStatus(item);
  const place = [displayClub && item.club?.name, getRoomName(item.room)]
    .filter(Boolean)
    .join(' - ');
  // Large system text needs the picture's room for the name.
  const isTextLarge = useIsTextLarge();
  const open = () => onPress(item);

  return (
    <PVLViewSurface testID="seance" themeShade={shades[status] ?? 's1'} style={styles.row}>
      <Touchable activeOpacity={0.5} onPress={open} style={styles.main}>
        <SeanceTime seance={item} durationText={localText.durationMinutes} />
        {isTextLarge ? null : <SeancePicture seance={item} />}
        <View style={styles.body}>
          <PVLLabel tag="b2" numberOfLines={isTextLarge ? 2 : 1}>
            {item.name}
          </PVLLabel>
          <PVLLabel empty tag="c1" odd="t2" numberOfLines={1}>
            {place}
          </PVLLabel>
          <PVLLabel empty tag="c1" odd="t2" numberOfLines={1}>
            {item.coach ? fillString(localText.withCoachName, item.coach) : ''}
          </PVLLabel>
        </View>
      </Touchable>
      {/* Beside the row's touchable: inside of it a screen reader would miss the button. */}
      <View style={styles.end}>
        <Pressable aria-hidden tabIndex={-1} onPress={open} style={StyleSheet.absoluteFill} />
        {/* A recycled row must not inherit the busy state of another class. */}
        <PVLBookingButton key={item.id} item={item} />
      </View>
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 76, borderRadius: 0 },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingLeft: 16,
  },
  body: { flex: 1 },
  end: {
    justifyContent: 'center',
    // "20 available spots" just fits on a narrow phone.
    maxWidth: '32%',
    paddingVertical: 8,
    paddingLeft: 2,
    paddingRight: 16,
  },
});

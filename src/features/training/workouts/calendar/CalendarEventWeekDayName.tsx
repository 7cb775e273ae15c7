/*
 * Heads the day columns of a calendar with short weekday names, in the order that getWeekdayNames
 * gives, and keeps them from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { getWeekdayNames } from './weeks';

export const CalendarEventWeekDayName = () => (
  <View aria-hidden style={styles.row}>
    {getWeekdayNames('dd').map((name, index) => (
      <PVLLabel
        key={index}
        tag="b1Mono"
        odd="t2"
        textAlign="center"
        flex={1}
        maxFontSizeMultiplier={1.3}
      >
        {name}
      </PVLLabel>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 } });

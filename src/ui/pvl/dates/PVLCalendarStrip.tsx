import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useLocalizationContext } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useDragEnd } from '@/ui/shared/touch/useDragEnd';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { calendarDays, pageAfterDrag, pageOfDay, weekLabel } from './calendarDays';

type PVLCalendarStripProps = {
  selectedDate: string;
  onDateSelected: (date: string) => void;
  /** Receives the month of the week shown. */
  onWeekChanged?: (label: string) => void;
  minDate: string;
  maxDate: string;
  disabled?: boolean;
  /** Empty room at both ends. */
  paddingHorizontal?: number;
};

/** Days to choose from, a week a page. */
export function PVLCalendarStrip(props: PVLCalendarStripProps) {
  // Another language renames the days, and its weeks may begin on another one.
  const { dateLocale } = useLocalizationContext();
  return <Strip key={dateLocale} {...props} />;
}

function Strip({
  selectedDate,
  onDateSelected,
  onWeekChanged,
  minDate,
  maxDate,
  disabled = false,
  paddingHorizontal = 0,
}: PVLCalendarStripProps) {
  const isMotionReduced = useReduceMotion();
  const [dayWidth, setDayWidth] = useState(0);
  const list = useRef<FlatList<string>>(null);
  // Kept out of the state, so that turning the page renders no day again.
  const page = useRef(0);
  const days = calendarDays(minDate, maxDate);

  const showPage = (shown: number) => {
    page.current = shown;
    onWeekChanged?.(weekLabel(days[7 * shown]));
  };
  const showSelected = useEffectEvent(() => showPage(pageOfDay(days, selectedDate)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another range has other pages
  useEffect(() => showSelected(), [minDate, maxDate]);

  const dragEnd = useDragEnd((offset) => {
    const pageWidth = 7 * dayWidth;
    if (Math.abs(offset - page.current * pageWidth) < 1) return undefined;
    showPage(pageAfterDrag(page.current, offset / pageWidth, days.length / 7));
    const goal = page.current * pageWidth;
    list.current?.scrollToOffset({ offset: goal, animated: !isMotionReduced });
    return goal;
  });

  // The keyboard can go on to a day of another week.
  const followFocus = (index: number) => {
    const focusedPage = Math.floor(index / 7);
    if (focusedPage === page.current) return;
    showPage(focusedPage);
    list.current?.scrollToOffset({ offset: focusedPage * 7 * dayWidth, animated: false });
  };

  const widthBefore = useRef(0);
  useLayoutEffect(() => {
    // At first the list opens on its page by itself.
    if (widthBefore.current > 0) {
      list.current?.scrollToOffset({ offset: page.current * 7 * dayWidth, animated: false });
    }
    widthBefore.current = dayWidth;
  }, [dayWidth]);

  const isSelectable = (day: string) =>
    !DateUtils.date(day).isBefore(minDate) && !DateUtils.date(day).isAfter(maxDate);
  return (
    <View
      onLayout={({ nativeEvent }) =>
        setDayWidth((nativeEvent.layout.width - 2 * paddingHorizontal) / 7)
      }
    >
      {dayWidth > 0 ? (
        <FlatList
          {...(disabled ? undefined : dragEnd)}
          ref={list}
          role="tablist"
          horizontal
          showsHorizontalScrollIndicator={false}
          decelerationRate={0}
          scrollEnabled={!disabled}
          data={days}
          keyExtractor={(day) => day}
          getItemLayout={(_, index) => ({ length: dayWidth, offset: dayWidth * index, index })}
          // A quick swipe finds the next week rendered.
          initialNumToRender={14}
          initialScrollIndex={7 * pageOfDay(days, selectedDate)}
          contentContainerStyle={{ paddingHorizontal }}
          renderItem={({ item: day, index }) => (
            <PVLCalendarButton
              value={day}
              width={dayWidth}
              disabled={disabled || !isSelectable(day)}
              selected={isSelectable(day) && DateUtils.date(day).isSame(selectedDate, 'day')}
              onPress={onDateSelected}
              onFocus={() => followFocus(index)}
            />
          )}
        />
      ) : null}
    </View>
  );
}

type PVLCalendarButtonProps = {
  value: string;
  onPress: (value: string) => void;
  onFocus: () => void;
  width: number;
  selected?: boolean;
  disabled?: boolean;
};

/** One day of the calendar strip. */
function PVLCalendarButton({
  value,
  onPress,
  onFocus,
  width,
  selected = false,
  disabled = false,
}: PVLCalendarButtonProps) {
  const label = {
    themeShade: selected ? 's1i' : 's1',
    odd: selected ? 't1' : 't2',
    numberOfLines: 1,
    // Seven days stand side by side, however large the member's letters are.
    maxFontSizeMultiplier: 1.5,
  } as const;
  const day = DateUtils.format(value, 'D');
  const weekday = capitalize(DateUtils.format(value, 'dd'));
  return (
    <View style={[styles.column, { width }]}>
      <PVLTouchableSurface
        role="tab"
        aria-selected={selected}
        // Voice control goes by the text that is shown.
        aria-label={`${day} ${weekday}, ${DateUtils.format(value, 'dddd D MMMM')}`}
        themeShade={label.themeShade}
        disabled={disabled}
        style={styles.day}
        onPress={() => onPress(value)}
        onFocus={onFocus}
      >
        <PVLLabel {...label} tag="h6" headingLevel={null}>
          {day}
        </PVLLabel>
        <PVLLabel {...label} tag="c1">
          {weekday}
        </PVLLabel>
      </PVLTouchableSurface>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 1 },
  day: { alignItems: 'center', paddingVertical: 6 },
});

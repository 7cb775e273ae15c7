import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { followOpening } from '@/app/loading/followFocus';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLCalendarStrip } from '@/ui/pvl/dates/PVLCalendarStrip';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type PlanningHeaderProps = {
  selectedDate: string;
  setSelectedDate: (date: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** Local midnight of a day, today unless given. */
export const startOfDay = (date?: string, daysLater = 0): string =>
  DateUtils.date(date).add(daysLater, 'day').startOf('day').toISOString();

/**
 * The strip of days. It titles its screen with the month that it shows, and begins at today again
 * when the screen is opened on another day: a tab is never closed.
 */
export function PlanningHeader({ selectedDate, setSelectedDate, style }: PlanningHeaderProps) {
  const { localText } = useTranslation('PlanningHeader');
  const navigation = useNavigation();
  const [today, setToday] = useState(() => startOfDay());

  const open = useEffectEvent(() => {
    const day = startOfDay();
    if (day === today) return;
    setToday(day);
    setSelectedDate(day);
  });
  useEffect(() => followOpening(navigation, () => open()), [navigation]);

  return (
    <View style={style}>
      <PVLCalendarStrip
        key={today}
        minDate={startOfDay(today, -6)}
        maxDate={startOfDay(today, 32)}
        selectedDate={selectedDate}
        onDateSelected={setSelectedDate}
        paddingHorizontal={12}
        onWeekChanged={(month) =>
          navigation.setOptions({
            title: fillString(localText.title, month),
            // On a narrow phone the names of two months would not fit at the usual size.
            headerTitleStyle: PVLLabel.getStyleTag(month.includes('&') ? 's1' : 's2'),
          })
        }
      />
    </View>
  );
}

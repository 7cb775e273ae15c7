import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLCalendarStrip } from '@/ui/pvl/dates/PVLCalendarStrip';

type PlanningHeaderProps = {
  selectedDate: string;
  setSelectedDate: (date: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** Local midnight of a day, today unless given. */
export const startOfDay = (date?: string, daysLater = 0): string =>
  DateUtils.date(date).add(daysLater, 'day').startOf('day').toISOString();

const getBounds = () => ({
  minDate: startOfDay(undefined, -6),
  maxDate: startOfDay(undefined, 32),
});

/** The strip of days. It titles its screen with the month that it shows. */
export function PlanningHeader({ selectedDate, setSelectedDate, style }: PlanningHeaderProps) {
  const { localText } = useTranslation('PlanningHeader');
  const navigation = useNavigation();
  const [bounds] = useState(getBounds);
  return (
    <View style={style}>
      <PVLCalendarStrip
        {...bounds}
        selectedDate={selectedDate}
        onDateSelected={setSelectedDate}
        onWeekChanged={(month) =>
          navigation.setOptions({ title: fillString(localText.title, month) })
        }
      />
    </View>
  );
}

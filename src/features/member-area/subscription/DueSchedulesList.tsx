import { View } from 'react-native';
import type { DueScheduleItem } from '@/stores/member-area/duesScheduleApi';
import { DueItem } from './DueItem';

/** A timeline of dues inside of a page that scrolls. */
export const DueSchedulesList = ({ data }: { data: DueScheduleItem[] }) => (
  <View>
    {data.map((item, index) => (
      <DueItem
        key={index}
        item={item}
        hideTopLine={index === 0}
        hideBottomLine={index === data.length - 1}
      />
    ))}
  </View>
);

import { View } from 'react-native';
import type { DueScheduleItem } from '@/stores/member-area/duesScheduleApi';
import { DueItem } from './DueItem';

/** A timeline of dues inside of a page that scrolls. */
export const DueSchedulesList = ({ data }: { data: DueScheduleItem[] }) => (
  <View>
    {data.map((item, index) => (
      <DueItem
        // biome-ignore lint/suspicious/noArrayIndexKey: dues have no id, and two may be alike
        key={index}
        item={item}
        hideTopLine={index === 0}
        hideBottomLine={index === data.length - 1}
      />
    ))}
  </View>
);

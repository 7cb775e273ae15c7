import { PVLButton } from '@/ui/pvl/PVLButton';
import type { Topic } from '../topics';

export const buttons: Topic = {
  title: 'Buttons',
  examples: [
    {
      name: 'PVLButton',
      states: {
        primary: () => <PVLButton tag="p" title="Book" />,
        secondary: () => <PVLButton title="Book" />,
      },
    },
  ],
};

import type { Topic } from '../topics';

export const surfaces: Topic = {
  title: 'Surfaces',
  examples: [],
};

import type { Topic } from '../topics';

export const lists: Topic = {
  title: 'Lists',
  examples: [],
};

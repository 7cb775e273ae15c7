import type { Topic } from '../topics';

export const headers: Topic = {
  title: 'Headers',
  examples: [],
};

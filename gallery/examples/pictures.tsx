import type { Topic } from '../topics';

export const pictures: Topic = {
  title: 'Pictures and charts',
  examples: [],
};

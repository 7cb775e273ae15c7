import type { Topic } from '../topics';

export const texts: Topic = {
  title: 'Texts',
  examples: [],
};

import type { Topic } from '../topics';

export const inputs: Topic = {
  title: 'Inputs',
  examples: [],
};

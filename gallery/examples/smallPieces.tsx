import type { Topic } from '../topics';

export const smallPieces: Topic = {
  title: 'Small pieces',
  examples: [],
};

import type { Topic } from '../topics';

export const dialogs: Topic = {
  title: 'Dialogs',
  examples: [],
};

import type { Subject } from '../../subject.ts';
import { accessCard } from './accessCard.ts';

export const accessCardSubject: Subject = {
  api: { accessCardTokenGet: accessCard },
};

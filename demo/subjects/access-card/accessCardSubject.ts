import type { Subject } from '../../subject.ts';
import { accessCard } from './accessCard.ts';
import { accessCheck, doors } from './doors.ts';

export const accessCardSubject: Subject = {
  api: { accessCardTokenGet: accessCard, accessCheck },
  pages: { doors },
};

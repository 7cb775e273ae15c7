import type { Subject } from '../../subject.ts';
import { client } from './client.ts';
import { club } from './club.ts';

export const clubsSubject: Subject = {
  api: { client, club },
};

import type { Subject } from '../../subject.ts';
import { attendance } from './attendance.ts';
import { client } from './client.ts';
import { club } from './club.ts';

export const clubsSubject: Subject = {
  api: { attendance, client, club },
};

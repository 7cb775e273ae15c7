/*
 * Offers the three kinds of names as separate routes sharing one handler.
 */
import type { Subject } from '../../subject.ts';
import { classNames } from './classNames.ts';

export const classNamesSubject: Subject = {
  api: { class: classNames('class'), coach: classNames('coach'), room: classNames('room') },
};

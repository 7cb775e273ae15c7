import type { Subject } from '../../subject.ts';
import { places } from './places.ts';

export const placesSubject: Subject = {
  pages: { places },
};

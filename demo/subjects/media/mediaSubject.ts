import type { Subject } from '../../subject.ts';
import { pictures } from './pictures.ts';
import { videoInfo } from './videoInfo.ts';

export const mediaSubject: Subject = {
  api: { apiVimeo: videoInfo },
  pages: { pictures },
};

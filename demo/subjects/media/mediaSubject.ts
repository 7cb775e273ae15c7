import type { Subject } from '../../subject.ts';
import { clips } from './clips.ts';
import { pictures } from './pictures.ts';
import { videoInfo } from './videoInfo.ts';

export const mediaSubject: Subject = {
  api: { apiVimeo: videoInfo },
  pages: { clips, pictures },
};

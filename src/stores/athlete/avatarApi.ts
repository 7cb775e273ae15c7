import { apiPath } from '@/app/http/apiPath';
import { queryRecord } from '@/app/http/checkedQueries';
import { mapAnswer } from '@/app/http/mapAnswer';
import type { RequestPair } from '@/app/http/QueryManager';

/** Stores a picture, given as a data URL. It becomes the avatar once the account names its `url`. */
export const avatarUploadCreate = (fileType: string, src: string): RequestPair<{ url: string }> =>
  mapAnswer(
    queryRecord<{ url?: unknown }>(apiPath('avatar'), {
      method: 'POST',
      body: { file: { fileType, src } },
    }),
    ({ url }) => {
      if (typeof url !== 'string') throw new Error('The response names no picture');
      return { url };
    },
  );

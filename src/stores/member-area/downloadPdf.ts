import { initQueryManager } from '@/app/http/QueryManager';

const { queryFile } = initQueryManager();

/** Resolves with the local path of the file. A download cannot be cancelled. */
export const downloadPdf = async (path: string): Promise<string> =>
  (await queryFile(path, { fileExtension: 'pdf' })).path;

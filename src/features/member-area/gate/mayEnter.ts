import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { config } from '@/app/config/config';

type Visit = { isEnabled: boolean; clubId: string | null; secret?: string };

/** Where a club has the member area switched off, only a link that it has signed opens it. */
export function mayEnter(
  { isEnabled, clubId, secret }: Visit,
  { appVersion, memberAreaSecret }: Pick<typeof config, 'appVersion' | 'memberAreaSecret'> = config,
): boolean {
  if (isEnabled) return true;
  if (!secret || !clubId || !memberAreaSecret) return false;
  const release = appVersion.split('.').slice(0, 2).join('.');
  return secret === bytesToHex(md5(utf8ToBytes(clubId + release + memberAreaSecret)));
}

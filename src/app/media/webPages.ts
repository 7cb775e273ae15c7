import { webAddresses } from './webAddresses';

export const getVLPolicy = (): string => webAddresses.policy;

// Clubs fill in either the name of their account or the address of its page.
const getPage = (network: string, account: string): string =>
  account.startsWith('http') ? account : `${network}/${account}`;

export const getFacebookURLFromAccount = (account: string): string =>
  getPage(webAddresses.facebook, account);

export const getInstagramURLFromAccount = (account: string): string =>
  getPage(webAddresses.instagram, account);

export const getTwitterURLFromAccount = (account: string): string =>
  getPage(webAddresses.twitter, account);

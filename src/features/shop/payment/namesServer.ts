/** Whether the host name of `baseURL` stands anywhere in `address`. The port does not count. */
export function namesServer(address: string, baseURL: string): boolean {
  const hostName = baseURL.split('/')[2]?.replace(/:\d+$/, '');
  return Boolean(hostName) && address.toLowerCase().includes(hostName.toLowerCase());
}

/** The demo club on the development machine, as an Android emulator reaches it. */
export const getHomeServer = (): string => 'http://10.0.2.2:4000/';

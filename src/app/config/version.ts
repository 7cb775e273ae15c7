/**
 * The version that the store gets and that goes out with each request. By it the server decides who
 * has to update, so there is no second place to raise it.
 */
export const appVersion = '10.12.0';

import { StyleSheet } from 'react-native';

/** Twice the thinnest line of the screen. In a browser that one is a whole pixel already. */
export const thinLine = Math.min(2 * StyleSheet.hairlineWidth, 1);

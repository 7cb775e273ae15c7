import { takeCloseRequests } from './closeRequests';

/** Escape and the back gesture lead back through the screens, until the answer is called. */
export const takeWayBack = (goBack: () => void) => takeCloseRequests(goBack);

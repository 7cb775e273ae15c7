/** Takes what a view holds away from screen readers, the Tab key and the pointer while `isOut`. */
export const outOfReach = (isOut: boolean) => ({ 'aria-hidden': isOut, inert: isOut });

/** In a browser Tab stops once in a group, and the arrow keys move within it. */
export const groupTabIndex = (isStop: boolean): -1 | 0 => (isStop ? 0 : -1);

/** Whether a choice of a group is its stop. A phone reaches each of them, and would take the press from one that is none. */
export const groupTabIndex: (isStop: boolean) => -1 | 0 = () => 0;

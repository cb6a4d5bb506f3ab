import { noOutline } from '../Input/textInputStyles';

/** For the title of a window. What was being typed beneath it must not press its first button. */
export const firstFocus: object = { style: noOutline, tabIndex: -1 };

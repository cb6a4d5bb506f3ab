import * as cards from './cardStyles';
import * as dialogs from './dialogStyles';
import * as pages from './pageStyles';

/** Each component's sheet, by its key. */
export const styles = { ...cards, ...dialogs, ...pages };

/** In the host's store. The host looks for it before it loads anything of this micro app. */
export const SAVED_CARDS_KEY = 'idcard.offline.cards';

/**
 * Kept outside the translated texts, as both languages share it.
 */
export const helpDeskNumber = '1-800-555-0142';

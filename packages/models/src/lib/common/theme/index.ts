export { accordionStates, accordionVariants } from './accordionTokens';
export { buttonSizes, buttonStates, buttonVariants } from './buttonTokens';
export { chipStates, chipVariants } from './chipTokens';
export { tokenEntries, tokenSets, type TokenSets } from './tokenSets';
export { typography, typographyKeys, type TypographyKey } from './typographyTokens';

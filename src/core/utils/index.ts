export * from './consoleLog';
export * from './deepmerge';
export * from './guards';
export * from './records';
export * from './text';
export * from './timing';
export * from './url';
export { isOfEnumType } from '../models/isOfEnumType';

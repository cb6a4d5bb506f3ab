export { isOfEnumType } from '../models/isOfEnumType';
export { consoleLog } from './consoleLog';
export type { DateValue } from './dateValue';
export { deepmerge, deepmergeReplaceArray, overlay, type DeepPartial } from './deepmerge';
export {
  dateEnd,
  dateRangeFilter,
  last30DaysFilter,
  previousDateFilter,
  removeDuplicates,
  stringMatchingFilter,
} from './filtering';
export {
  type BoundingBox,
  frameInUpperPart,
  type GeoPoint,
  getBoundingBox,
  getCenterPoint,
  getDeltasFromMapItems,
  LEAST_MAP_SHARE,
} from './geometry';
export { getAnswerField } from './getAnswerField';
export {
  asEnumOrUndefined,
  getStringProp,
  hasProp,
  isDefined,
  isLoggedInMemberContext,
  isPlainObject,
  isTrue,
} from './guards';
export { chainParts, joinParts, lazyParts, lazyValues } from './lazyParts';
export {
  applyModifiers,
  type FilterGroup,
  GroupType,
  type Modifier,
  selectModifier,
  type SortGroup,
} from './modifiers';
export { clamp } from './numbers';
export { asArray, keysOf, lowercaseKeys, mapValues, omitDeepNull } from './records';
export { getServerTime, setServerTime } from './serverClock';
export { SortOptions, sortWithBoolean, sortWithDate, sortWithString } from './sorting';
export { maskText, semanticVersionCompare } from './text';
export { createQueue, delay, retry } from './timing';
export { appendQuery, injectQueryParams } from './url';

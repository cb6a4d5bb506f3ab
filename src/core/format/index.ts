export { getCommercialAccountType, getMedicaidAccountType } from './accountType';
export {
  digitsOf,
  findMailingAddress,
  formatAddress,
  formatMaskedEmail,
  formatMaskedPhoneNumber,
  formatPhoneNumber,
  formatPhoneNumberWithCountryCode,
  isAddress,
  PHONE_MASK,
} from './contact';
export { completeDate, formatDateInput } from './dateInput';
export {
  formatDate,
  formatTimeOfDay,
  getAbbreviatedMonthPlusYear,
  parseFormDate,
  parseTimestamp,
  parseWireDate,
} from './dates';
export { toImageDataUrl } from './images';
export { formatLabel, formatLabelJsx, pluralize } from './labels';
export { formatBytes, formatCurrency, ungroup, withDecimalPoint } from './numbers';
export { parseQuantity } from './quantity';
export {
  capitalize,
  capitalizeOnly,
  getFullName,
  getInitials,
  matchesSearch,
  stripCustomEncodedTags,
  stripHTMLTags,
  titleCaseFormat,
} from './text';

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
  isForeignNumber,
  PHONE_MASK,
  readZipCode,
} from './contact';
export { completeDate, formatDateInput } from './dateInput';
export {
  findDay,
  formatDate,
  formatTimeOfDay,
  getAbbreviatedMonthPlusYear,
  parseFormDate,
  readDay,
  readMoment,
  withoutTime,
} from './dates';
export { toImageDataUrl } from './images';
export { formatLabel, formatLabelJsx, formatMarkdown, pluralize } from './labels';
export { namesAmong } from './namesakes';
export { formatAmount, formatBytes, formatCurrency, readAmount, ungroup, withDecimalPoint } from './numbers';
export { parseQuantity } from './quantity';
export {
  capitalize,
  capitalizeOnly,
  getFullName,
  getInitials,
  getShortName,
  matchesSearch,
  spellOut,
  titleCaseFormat,
} from './text';

export { isNotFutureDate, isValidDate } from './dates';
export {
  answerCorrectLength,
  answerNoStartEndSpaces,
  answerValidCharacters,
  noMatchingAnswers,
  notMatchingQuestion,
} from './securityAnswers';
export {
  addressValidator,
  alphabetsDigitsHypenSpace,
  isDecimal,
  isPhoneNumberInvalid,
  MAX_EMAIL_ADDRESSES,
  nonSpecialCharacter,
  nonSpecialCharacterWithoutNull,
  noSpaces,
  notContainingDomains,
  numbersAndLetters,
  numberValidator,
  onlyLetters,
  splitEmailAddresses,
  validZipCode,
} from './text';

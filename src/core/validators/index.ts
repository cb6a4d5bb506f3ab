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
  isPhoneNumberInvalid,
  nonSpecialCharacter,
  nonSpecialCharacterWithoutNull,
  noSpaces,
  notContainingDomains,
  numbersAndLetters,
  numberValidator,
  onlyLetters,
  validZipCode,
} from './text';

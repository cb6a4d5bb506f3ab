/*
 * Supplies the English and Spanish wording for choosing and confirming a password: the rules shown
 * to the user and the errors for a field that is empty, invalid or mismatched. It checks no
 * password itself, so the limits and symbols written here have to agree with the code that does.
 */
import type { Translate } from '@core/content';

/**
 * Laying withSpecialCharacter over passwordValidation replaces three texts and keeps the other
 * five, such as the length and the ban on spaces; used alone it would lose those five. Each
 * allowedCharacters text has an accessible twin that spells out the symbols in words, so the two
 * must change together: ! @ $ . becomes exclamation mark, at sign, dollar sign and period. The
 * special-character wording of lettersAndNumbers says "the symbols above", which holds only while
 * it is displayed below allowedCharacters. As userNameCharacters is worded, the username maria
 * rules out a password containing ari, and aaa is out for everyone, while aa is fine.
 */
export const passwordTexts = (t: Translate) => ({
  password: {
    confirmPasswordLabel: t('Confirm password', 'Confirme la contraseña'),
    passwordValidation: {
      charactersLength: t('8 to 20 characters.', 'De 8 a 20 caracteres.'),
      caseSensitive: t('Uppercase and lowercase letters are different.', 'Se distingue entre mayúsculas y minúsculas.'),
      allowedCharacters: t(
        'Only letters, numbers and ! @ $ * ? |',
        'Solo letras (sin acentos ni ñ), números y ! @ $ * ? |',
      ),
      allowedCharactersAccessible: t(
        'Only letters, numbers, exclamation mark, at sign, dollar sign, asterisk, question mark and vertical bar.',
        'Solo letras (sin acentos ni ñ), números, signo de exclamación, arroba, signo de dólar, asterisco, signo de interrogación y barra vertical.',
      ),
      lettersAndNumbers: t('At least one letter and one number.', 'Al menos una letra y un número.'),
      spaces: t('No spaces.', 'Sin espacios.'),
      userNameCharacters: t(
        'No three characters in a row from your username, and no character three times in a row.',
        'Sin tres caracteres seguidos de su usuario ni un mismo carácter tres veces seguidas.',
      ),
      mixedCharacters: t('Both capital and small letters.', 'Con mayúsculas y minúsculas.'),
    },
    // These replace their namesakes where a special character is required.
    withSpecialCharacter: {
      allowedCharacters: t('Only letters, numbers and ! @ $ .', 'Solo letras (sin acentos ni ñ), números y ! @ $ .'),
      allowedCharactersAccessible: t(
        'Only letters, numbers, exclamation mark, at sign, dollar sign and period.',
        'Solo letras (sin acentos ni ñ), números, signo de exclamación, arroba, signo de dólar y punto.',
      ),
      lettersAndNumbers: t(
        'At least one number, one capital letter, one small letter and one of the symbols above.',
        'Al menos un número, una mayúscula, una minúscula y uno de los símbolos anteriores.',
      ),
    },
    errorMessages: {
      newPasswordRequired: t('Enter a password.', 'Escriba una contraseña.'),
      newPasswordInvalid: t('This password doesn’t meet all the rules.', 'Esta contraseña no cumple todas las reglas.'),
      confirmPasswordRequired: t('Enter the password again.', 'Vuelva a escribir la contraseña.'),
      passwordMismatch: t('The passwords don’t match.', 'Las contraseñas no coinciden.'),
    },
  },
});

import { z } from 'zod';

import { noSpaces, numbersAndLetters } from '@core/validators';

import type { ValidateMemberIdOption } from '../../constants';

/** For each kind of identifier: the request field that carries it, and what may be typed. */
export const IDENTIFIERS = {
  activationCode: { key: 'activationCode', maxLength: 20, isValid: numbersAndLetters },
  emailAddress: { key: 'emailAddress', maxLength: 254, isValid: (text: string) => z.email().safeParse(text).success },
  employeeId: { key: 'employeeId', maxLength: 30, isValid: noSpaces },
  memberId: { key: 'hcid', maxLength: 20, isValid: numbersAndLetters },
  stateRid: { key: 'stateRid', maxLength: 20, isValid: numbersAndLetters },
  studentId: { key: 'alternateId', maxLength: 20, isValid: numbersAndLetters },
} as const satisfies Record<
  ValidateMemberIdOption,
  { isValid: (text: string) => boolean; key: string; maxLength: number }
>;

/*
 * Checks the form of diagnosis and procedure codes, not whether a code exists. Z99.89 passes as a
 * letter, two digits, a dot and two more characters; A15 passes without the dotted part.
 */
import { z } from 'zod';

/** No diagnosis code begins with U. */
export const ICD10_CODE_PATTERN = /^[A-TV-Z]\d{2}(?:\.[A-Z\d]{1,4})?$/;

const icd10Message = 'Value must be a valid ICD-10 code (e.g. E11.9, A15, B20.1, etc.)';
const cptMessage = 'Value must be a valid CPT code (5 digits, e.g. 99213, 12345)';

export const DiagnosisCodeSchema = z.object({
  value: z.string().regex(ICD10_CODE_PATTERN, icd10Message).describe(`Diagnosis code value.${icd10Message}`),
  expired: z.boolean().optional().describe('Indicator if diagnosis code is expired'),
});

/**
 * Exactly five digits, so '9921' and '99213A' fail.
 */
export const CptProcedureCodeSchema = z.object({
  value: z
    .string()
    .regex(/^\d{5}$/, cptMessage)
    .describe(`Procedure code value. ${cptMessage}`),
  expired: z.boolean().describe('Indicator if procedure code is expired'),
});

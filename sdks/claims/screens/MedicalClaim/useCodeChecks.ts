import { useRef, useState } from 'react';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { DiagnosisCode } from '../../contract';
import { type MedicalClaimValues, splitCodes } from './medicalClaimValues';

export type CodeCheck = 'checking' | 'expired' | 'failed' | 'invalid' | 'valid';

export interface Code {
  code: string;
  kind: 'diagnosis' | 'procedure';
  serviceDate: string;
}

const PROCEDURE_CODE_LENGTH = 5;

export const toCode = (text: string) => text.trim().toUpperCase();

type CodeValues = Pick<MedicalClaimValues, 'diagnosisCode' | 'procedure' | 'serviceDate'>;

const codesOf = ({ diagnosisCode, procedure, serviceDate }: CodeValues): Code[] => [
  { code: toCode(diagnosisCode), kind: 'diagnosis', serviceDate },
  ...procedure.map((line): Code => ({
    code: toCode(line.procedureCode),
    kind: 'procedure',
    serviceDate: line.fromDate,
  })),
];

const keyOf = ({ code, kind, serviceDate }: Code) => `${kind} ${code} ${serviceDate}`;
const isComplete = ({ code, kind }: Code) =>
  kind === 'diagnosis' ? code !== '' : code.length === PROCEDURE_CODE_LENGTH;

function verdictOn(found: { isExpired?: boolean }[]): CodeCheck {
  if (found.length === 0) return 'invalid';
  return found.some(({ isExpired }) => isExpired) ? 'expired' : 'valid';
}

/**
 * Asks the back end about codes. An answer is filed under the code that it is about, not under a field, so it can
 * neither mark a text that has changed since nor land on another line after a removal.
 */
export function useCodeChecks() {
  const { claimsService, logger } = useClaimsContextOnly();
  const [verdicts, setVerdicts] = useState<Record<string, CodeCheck>>({});
  const answers = useRef(new Map<string, Promise<CodeCheck>>());
  const knownDiagnoses = useRef(new Map<string, DiagnosisCode[]>());

  async function ask({ code, kind, serviceDate }: Code): Promise<CodeCheck> {
    try {
      if (kind === 'procedure') {
        const { validProcedureCodes } = await claimsService.validateProcedureCode({ procedureCode: code, serviceDate });
        return verdictOn(validProcedureCodes.filter(({ procedureCode }) => procedureCode === code));
      }
      const { validDiagnosisCodes } = await claimsService.validateDiagnosisCode({
        diagnosisCodes: [code],
        serviceDate,
      });
      const found = validDiagnosisCodes.filter(({ diagnosisCode }) => splitCodes(code).includes(diagnosisCode));
      knownDiagnoses.current.set(keyOf({ code, kind, serviceDate }), found);
      return verdictOn(found);
    } catch (error) {
      logger.error(`error in ${kind} code validation`, { error, remote: true });
      return 'failed';
    }
  }

  /** Asks once for each code; only a check that failed is made again. */
  function check(code: Code): void {
    const key = keyOf(code);
    if (!isComplete(code) || answers.current.has(key)) return;
    const record = (verdict: CodeCheck) => setVerdicts((latest) => ({ ...latest, [key]: verdict }));
    const answer = ask(code);
    answers.current.set(key, answer);
    record('checking');
    void answer.then((verdict) => {
      if (verdict === 'failed') answers.current.delete(key);
      return record(verdict);
    });
  }

  /** Waits for the checks under way, and gives the field of the first code that the back end does not know. */
  async function findUnknown(values: CodeValues) {
    const codes = codesOf(values);
    codes.forEach(check);
    const results = await Promise.all(codes.map(async (code) => answers.current.get(keyOf(code))));
    const index = results.indexOf('invalid');
    if (index < 0) return undefined;
    return index === 0 ? 'diagnosisCode' : (`procedure.${index - 1}.procedureCode` as const);
  }

  /** The typed codes that the back end knows, in the member's order. All of them when it could not be asked. */
  function diagnosisCodesOf({ diagnosisCode: code, serviceDate }: MedicalClaimValues): DiagnosisCode[] {
    const known = knownDiagnoses.current.get(keyOf({ code, kind: 'diagnosis', serviceDate }));
    return splitCodes(code).flatMap((typed) =>
      known ? (known.find(({ diagnosisCode }) => diagnosisCode === typed) ?? []) : { diagnosisCode: typed },
    );
  }

  const verdictOf = (code: Code) => verdicts[keyOf(code)];
  const hasUnknown = (values: CodeValues) => codesOf(values).some((code) => verdictOf(code) === 'invalid');

  return { check, diagnosisCodesOf, findUnknown, hasUnknown, verdictOf };
}

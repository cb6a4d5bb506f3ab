/*
 * Renders a code input that is checked against a service date and shows the verdict. The same
 * component serves the diagnosis code and each procedure line; `line` decides the field names,
 * texts and timing of checks. Input is normalised by `toCode`, `codeChecks.check` starts a check,
 * and `verdictOf` reads its state on each render to choose the message and the accessory.
 */
import { useWatch } from 'react-hook-form';

import { Icon } from '@core/models';
import { LoadingIndicator, Tooltip } from '@ui';

import { FormText } from '../../components/Form/FormText';
import { IconButton } from '../../components/Form/IconButton';
import { testId } from './testId';
import { toCode } from './useCodeChecks';
import type { MedicalClaimForm } from './useMedicalClaimForm';

/**
 * These strings are keys into the content, so their spelling must match it exactly,
 * `diganosisCode` included.
 */
const TEXTS = {
  diagnosis: {
    expired: 'expiredDiagnosisCode',
    invalid: 'invalidDiagnosisCode',
    retry: 'retryValidateDiagnosisCode',
    tooltip: 'diganosisCode',
  },
  procedure: {
    expired: 'expiredProcedureCode',
    invalid: 'invalidProcedureCode',
    retry: 'retryValidateProcedureCode',
    tooltip: 'procedureCode',
  },
} as const;

/** The claim's diagnosis code or, given a line, that line's procedure code. */
export function CodeField({ form: { codeChecks, content, control }, line }: { form: MedicalClaimForm; line?: number }) {
  const kind = line === undefined ? 'diagnosis' : 'procedure';
  const name = line === undefined ? 'diagnosisCode' : (`procedure.${line}.procedureCode` as const);
  const dateName = line === undefined ? 'serviceDate' : (`procedure.${line}.fromDate` as const);
  // Watching the date as well means that a changed date renders again and looks up the verdict for
  // the new pair.
  const [code, serviceDate] = useWatch({ control, name: [name, dateName] });
  const check = (text: string) => codeChecks.check({ code: toCode(text), kind, serviceDate });
  // Must be asked with the same code form, kind and date that `check` uses, or it would look up
  // something other than what was checked.
  const verdict = codeChecks.verdictOf({ code: toCode(code), kind, serviceDate });

  const keys = TEXTS[kind];
  const errors = content.validationErrors;
  // Only three verdicts carry a message; `checking` shows a spinner instead, and `failed` adds the
  // retry button to its error.
  const messages = {
    checking: undefined,
    expired: errors[keys.expired],
    failed: errors.apiError,
    invalid: errors[keys.invalid],
    valid: undefined,
  };
  const retry = (
    <IconButton
      icon={Icon.REFRESH}
      label={errors[keys.retry]}
      onPress={() => check(code)}
      testID={testId(`${kind}CodeButton`)}
    />
  );
  const spinner = verdict === 'checking' ? <LoadingIndicator size="small" /> : null;

  // A procedure code is checked while typing and on leaving, a diagnosis code only on leaving. An
  // undefined verdict passes through `&&`, leaving the field without a message from here.
  return (
    <FormText
      accessoryEnd={verdict === 'failed' ? retry : spinner}
      autoCapitalize="characters"
      autoCorrect={false}
      cleanUp={toCode}
      control={control}
      errorMessage={verdict && messages[verdict]}
      label={content.labels[`${kind}Code`]}
      labelAccessory={<Tooltip {...content.tooltip[keys.tooltip]} />}
      maxLength={kind === 'procedure' ? 5 : undefined}
      name={name}
      onChangeText={kind === 'procedure' ? check : undefined}
      onLeave={check}
      placeholder={content.labels[`${kind}Code`]}
      testID={testId(`${kind}CodeInput`)}
    />
  );
}

/*
 * Runs the medical claim step: it fills a form from the draft, keeps the total in line with the
 * procedure lines, and writes the values back to the held draft before the additional patient info
 * screen opens. A change of address can start an eligibility look-up, which sets flags on the same
 * held draft. The look-up's promise is kept in a ref, so that the next press waits for its answer
 * before it writes the form's values.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { useFieldArray } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useStepForm } from '@core/forms';
import { useAction, useIsMounted } from '@core/hooks';

import { useClaimsContext } from '../../ClaimsContext';
import { ClaimsFeatures, Screen } from '../../contract';
import { useDeletedClaimLine } from '../../hooks/useDeletedClaimLine';
import { useHeldDraft } from '../../hooks/useHeldDraft';
import { steps } from '../../utils/formSteps';
import { getMedicalClaimInformationValidationSchema } from './medicalClaimSchema';
import { getClaimKind, type MedicalClaimValues, sumOf, toDraftChanges, toFormValues } from './medicalClaimValues';
import { useCodeChecks } from './useCodeChecks';

const ZIP_CODE_LENGTH = 5;
const VALIDATE = { shouldValidate: true };

export function useOnlineClaimsSubmissionMedicalClaimForm() {
  const { claimsService, content, features, logger, navigation, state } = useClaimsContext();
  const { addDeletedClaimLine } = useDeletedClaimLine();
  const heldDraft = useHeldDraft();
  const codeChecks = useCodeChecks();
  const isMounted = useIsMounted();
  // The latest look-up. `place` tells a late answer for an earlier address from the current one,
  // and `done` is what the next press waits for.
  const lookUp = useRef<{ done: Promise<void>; place: string }>(undefined);
  const kind = getClaimKind(state.claimDraft, state.durableMedicalEquipmentType);

  const { control, getValues, handleSubmit, setFocus, setValue } = useStepForm(steps.medicalClaim, state.form, {
    defaultValues: toFormValues(state.claimDraft, kind),
    mode: 'all',
    resolver: zodResolver(getMedicalClaimInformationValidationSchema(content, kind)),
  });
  const { fields: lines, remove } = useFieldArray({ control, name: 'procedure' });

  const updateTotal = () => setValue('totalAmount', sumOf(getValues('procedure')), VALIDATE);

  function onDeletePress(index: number) {
    // The index must be noted while the line is still in the form; after `remove` it would point
    // at the line that followed.
    addDeletedClaimLine(index);
    remove(index);
    updateTotal();
  }

  /** The services that shared the claim's date move with it. */
  function onServiceDateChange(date: string, previous: string) {
    getValues('procedure').forEach(({ fromDate }, index) => {
      // With lines dated A, B, A and a claim date moved from A to C, the lines become C, B, C: a
      // date set apart by the member stays.
      if (fromDate === previous) setValue(`procedure.${index}.fromDate`, date, VALIDATE);
    });
  }

  /** Asks whether the in-house claims system serves the address. When that can't be told, the vendor takes the claim. */
  function onAddressChange() {
    const address = { ...getValues(kind.addressKey ? 'retailOrShippingAddress' : 'address') };
    const place = `${address.state} ${address.zipCode}`;
    if (!features.isEnabled(ClaimsFeatures.CLAIMS_SUBMISSION_GRENDAL)) return;
    // Nothing is asked for an unfinished zip code such as "1000", or when state and zip code equal
    // those last asked about; a change of street alone starts no new look-up.
    if (address.zipCode.length !== ZIP_CODE_LENGTH || lookUp.current?.place === place) return;

    async function ask() {
      // Once the form is gone, the draft that is held may be another claim's.
      try {
        const { isEligible } = await claimsService.grendalLookUp(address);
        // If 10001 is asked about and then 10002, a late answer for 10001 no longer matches and is
        // dropped.
        if (isMounted.current && lookUp.current?.place === place)
          heldDraft.setFlags({ grendalSystemIndicator: isEligible });
      } catch (error) {
        logger.error('error in lookup api', { error, remote: true });
        if (isMounted.current) heldDraft.update(() => ({ forceRouteToVendor: true }));
      }
    }
    // `ask` runs up to its `await` before this assignment is made, and its check of `place` comes
    // after that, so it finds this entry.
    lookUp.current = { done: ask(), place };
  }

  async function goOn(values: MedicalClaimValues) {
    // Both waits run side by side. `ask` catches a failed look-up itself, so that failure does not
    // stop the claim here.
    const [unknownCode] = await Promise.all([codeChecks.findUnknown(values), lookUp.current?.done]);
    if (!isMounted.current) return;
    if (unknownCode) return setFocus(unknownCode);
    const diagnosisCodes = codeChecks.diagnosisCodesOf(values);
    // `diagnosisArea` comes last so that it replaces one that `toDraftChanges` may return.
    heldDraft.update((draft) => ({ ...toDraftChanges(values, draft, kind), diagnosisArea: { diagnosisCodes } }));
    navigation.navigate(Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO, { isReviewed: true });
  }

  const { loading: isLoading, run: onNextPress } = useAction(() => {
    // A field that still has the cursor would not be scrolled to.
    Keyboard.dismiss();
    return handleSubmit(goOn)();
  });

  return {
    codeChecks,
    content: content.onlineClaimsSubmissionMedicalClaimInfo,
    control,
    isLoading,
    kind,
    lines,
    onAddressChange,
    onDeletePress,
    onNextPress: () => void onNextPress(),
    onServiceDateChange,
    setPlaceOfService: (index: number, code: string) =>
      setValue(`procedure.${index}.placeOfServiceCode`, code, VALIDATE),
    updateTotal,
  };
}

export type MedicalClaimForm = ReturnType<typeof useOnlineClaimsSubmissionMedicalClaimForm>;

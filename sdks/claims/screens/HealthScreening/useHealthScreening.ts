/*
 * Holds the state of the health screening form and submits it. Patients are loaded first, because
 * they supply the member choices and the default member; the form, its schema and the attachments
 * follow. On submit the form is validated, then `submit` runs the callback that gathers values and
 * files into one request.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';

import { useStepForm } from '@core/forms';
import { Claims } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useClaimsContext } from '../../ClaimsContext';
import { useAttachments } from '../../components/Attachments/useAttachments';
import { getMemberInfo, getOnlyPatientId, getPatientItems } from '../../components/Supplemental/patients';
import { useSupplementalSubmit } from '../../components/Supplemental/useSupplementalSubmit';
import type { ClaimsContent } from '../../content';
import { steps } from '../../utils/formSteps';

function supplementalHealthScreeningBenefitFormValidationSchema(
  content: ClaimsContent['supplementalHealthScreeningBenefitForm'],
) {
  // The provider name is trimmed before its length is checked, so spaces alone count as missing.
  // The messages come from the content, which is why the schema is built inside the hook's render
  // instead of once per module.
  return z.object({
    careProviderName: z.string().trim().min(1, content.careProviderName.error),
    dateOfTest: z.string().min(1, content.dateOfTest.error),
    memberName: z.string().min(1, content.memberName.error),
    typeOfTest: z.string().min(1, content.typeOfTest.error),
  });
}

export type HealthScreeningValues = z.input<ReturnType<typeof supplementalHealthScreeningBenefitFormValidationSchema>>;

export function useHealthScreening() {
  const { claimsService, content, state } = useClaimsContext('supplementalHealthScreeningBenefitForm');
  const [readPatients] = useAsyncResource(
    claimsService.getSupplementalClaimPatientDetails,
    Claims.SubmissionType.HEALTH_SCREENING,
  );
  const { patients } = readPatients();
  const attachments = useAttachments();
  // `memberName` holds a patient ID despite its name. Mode `all` validates on both blur and
  // change, so an error can show before the first submit.
  const { control, getValues, handleSubmit } = useStepForm(steps.healthScreening, state.form, {
    defaultValues: { careProviderName: '', dateOfTest: '', memberName: getOnlyPatientId(patients), typeOfTest: '' },
    mode: 'all',
    resolver: zodResolver(supplementalHealthScreeningBenefitFormValidationSchema(content)),
  });

  // Values and files are gathered when the request is made, not when the hook renders.
  // `getMemberInfo` gets the whole patient list because the form stores only the ID.
  const { error, isSubmitting, submit } = useSupplementalSubmit('healthScreening', content.title, () => {
    const { careProviderName, dateOfTest, memberName, typeOfTest } = getValues();
    return claimsService.submitSupplementalHealthScreening({
      dateOfTest,
      files: attachments.files,
      memberInfo: getMemberInfo(patients, memberName),
      providerName: careProviderName,
      typeOfTest,
    });
  });

  // Attachments are optional: with no files submission is allowed, with one or more it depends on
  // `canUpload`.
  return {
    attachments,
    canSubmit: attachments.files.length === 0 || attachments.canUpload,
    content,
    control,
    error,
    isSubmitting,
    // `handleSubmit` calls `submit` only if the schema passes. The wrapper keeps the form values
    // from being passed to `submit` as arguments.
    onSubmitPress: () => void handleSubmit(() => submit())(),
    patientItems: getPatientItems(patients),
  };
}

/**
 * Derived from the hook so that fields taking the control stay typed to this form's names.
 */
export type HealthScreeningControl = ReturnType<typeof useHealthScreening>['control'];

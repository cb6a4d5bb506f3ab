/*
 * Holds the state and the Next action of the additional patient step. It decides which questions
 * apply, validates the answers, sends a newly added insurance to the profile, stores the answers
 * in the claims state and then moves on to contact and reimbursement. The form and the insurance
 * entry are both tied to `state.form`, under separate steps.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useWatch } from 'react-hook-form';
import { z } from 'zod';

import { formatDate } from '@core/format';
import { useStepForm, useStepValue } from '@core/forms';
import { useAction, useIsMounted } from '@core/hooks';

import { useClaimsContext } from '../../ClaimsContext';
import { ClaimsFeatures, type ClaimsParamList, Screen } from '../../contract';
import { useIsTestKitFlow } from '../../hooks/useTestKitCheck';
import { CLAIMS_TAGS } from '../../tags';
import { steps } from '../../utils/formSteps';
import { toInsuranceRequest } from './insuranceForm';
import { needsServiceDetails, routeToVendor } from './missingFields';

const { ADDITIONAL_COVID_QUESTION_NEXT, ADDITIONAL_MEDICAL_QUESTION_NEXT } = CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS;

function getAnswersSchema(required: string, asksServiceDetails: boolean) {
  // No answer is undefined, which is refused, while `false` is a real answer and passes. A plain
  // truthiness check would reject every No.
  const answer = z
    .boolean()
    .optional()
    .refine((value): boolean => value !== undefined, required);
  // When the service details are not asked for, the minimum length is 0, so the hidden fields pass
  // while empty and cannot block Next.
  const detail = z.string().min(asksServiceDetails ? 1 : 0, required);
  return z.object({
    dateOfService: detail,
    injuryIndicator: answer,
    otherInsuranceIndicator: answer,
    providerState: detail,
  });
}

export type MoreAnswers = z.input<ReturnType<typeof getAnswersSchema>>;

export function useAdditionalPatientInfo() {
  const { content, features, logger, metrics, navigation, profileService, setState, state } = useClaimsContext();
  const { claimDraft, onlineClaimFormValues: held } = state;
  const isTestKitFlow = useIsTestKitFlow();
  const isMounted = useIsMounted();
  const params = useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO>>().params;
  // Once the parameters say that the claim is reviewed, the service details are not asked for,
  // whatever the draft lacks.
  const asksServiceDetails = !params?.isReviewed && needsServiceDetails(claimDraft);
  const [insurance, setInsurance] = useStepValue(steps.insurance, state.form, undefined);
  const { control, getValues, handleSubmit } = useStepForm(steps.moreAnswers, state.form, {
    defaultValues: {
      dateOfService: held.dateOfService ? formatDate(held.dateOfService) : '',
      providerState: claimDraft.providerData?.address?.state ?? '',
    },
    resolver: zodResolver(getAnswersSchema(content.claimForm.required, asksServiceDetails)),
  });
  const hasOtherInsurance = useWatch({ control, name: 'otherInsuranceIndicator' });
  // An unanswered question is undefined and not true, so the section appears only after an
  // explicit Yes and with the feature enabled.
  const offersInsurance = features.isEnabled(ClaimsFeatures.COB_ON_FILE) && hasOtherInsurance === true;

  async function submitAdditionalInsurance() {
    // Does nothing without an entry or with one that was already sent.
    if (!insurance?.isNewInsurance) return;
    try {
      await profileService.addAdditionalInsurance(toInsuranceRequest(insurance));
      // The member may come back to this step, and Next must not add it again.
      setInsurance({ ...insurance, isNewInsurance: false });
    } catch (error) {
      // A failure is logged and not thrown, so the claim goes on without the insurance. The entry
      // keeps its new flag, so pressing Next again later makes another attempt.
      logger.error('Error adding additional insurance:', { error, remote: true });
    }
  }

  const { loading: isLoading, run: goOn } = useAction(async () => {
    const { dateOfService, injuryIndicator, otherInsuranceIndicator, providerState } = getValues();
    metrics.trackAction(isTestKitFlow ? ADDITIONAL_COVID_QUESTION_NEXT : ADDITIONAL_MEDICAL_QUESTION_NEXT);
    if (offersInsurance) await submitAdditionalInsurance();
    // The member may have left during the request. Without this check the state would change and
    // the app would navigate from a screen that is gone.
    if (!isMounted.current) return;
    // The draft is rerouted only if the service details were asked for. Otherwise it is kept as it
    // is, with the lines and provider it already has.
    setState({
      claimDraft: asksServiceDetails ? routeToVendor(claimDraft, dateOfService, providerState) : claimDraft,
      onlineClaimFormValues: { ...held, injuryIndicator, otherInsuranceIndicator },
    });
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_CONTACT_REIMBURSEMENT);
  });

  // Validation comes first, and `goOn` does not run if it fails. It reads the values itself
  // through `getValues`.
  const onNextPress = () => void handleSubmit(() => goOn())();
  return { asksServiceDetails, control, insurance, isLoading, offersInsurance, onNextPress, setInsurance };
}

/*
 * Renders the first questions of an online claim: its kind, the pharmacy benefit and the date of
 * service. The answers and the rules for them live in useClaimType, and this component decides
 * from them which fields to show. Next stays disabled until that hook says the answers suffice.
 */
import { Icon } from '@core/models';
import { CTACard, Field, Radio } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { DateOfServiceField } from '../../components/Submission/DateOfServiceField';
import { DraftLoadError } from '../../components/Submission/DraftLoadError';
import { FraudNotice } from '../../components/Submission/FraudNotice';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { Screen } from '../../contract';
import { useLoadClaimDraft } from '../../hooks/useLoadClaimDraft';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { useClaimType } from './useClaimType';

export function OnlineClaimsSubmissionClaimType() {
  const { content, getIconNode } = useClaimsContextOnly();
  const { cancel } = useSubmissionNavigation();
  const step = useClaimType();
  // The argument is true when the claim starts here, and false when the submission center has
  // already begun one. Both results are optional: the error needs onDraftRetry, and the draft card
  // needs openDraft.
  const { onDraftRetry, openDraft } = useLoadClaimDraft(!step.isSubmissionCenter);
  const texts = content.onlineClaimsSubmissionClaimType;

  // The pharmacy question needs isTestKit to be true, so an open answer (undefined) hides it just
  // as false does. A test kit claim from the center shows it without the claim type question above
  // it. The date field takes a plain boolean, hence the comparison that turns undefined into
  // false.
  return (
    <>
      {onDraftRetry && <DraftLoadError onRetry={onDraftRetry} />}
      <SubmissionStep
        buttons={[{ disabled: !step.canGoOn, onPress: step.onNextPress, title: content.claimForm.next }]}
        cancel={{ onPress: cancel }}
        title={texts.title}
      >
        {openDraft && (
          <CTACard
            {...content.onlineMemberSubmittedClaimsCenter.cards.draft}
            icon={getIconNode(Icon.EDIT)}
            onPress={openDraft}
          />
        )}
        {step.asksClaimType && (
          <Field label={texts.claimTypeQuestion}>
            <Radio items={texts.claimTypes} onValueChange={step.setIsTestKit} value={step.isTestKit} />
          </Field>
        )}
        {step.isTestKit && (
          <Field label={texts.pharmacyBenefitQuestion}>
            <Radio
              items={content.claimForm.yesOrNo}
              onValueChange={step.setUsedPharmacyBenefit}
              value={step.usedPharmacyBenefit}
            />
          </Field>
        )}
        <DateOfServiceField isTestKit={step.isTestKit === true} onChange={step.setDate} value={step.date} />
        <FraudNotice screen={Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE} />
      </SubmissionStep>
    </>
  );
}

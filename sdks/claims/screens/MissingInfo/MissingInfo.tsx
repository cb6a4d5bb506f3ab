/*
 * Explains what is wrong with a claim draft, by the error code and missing fields in the route's
 * params, and offers the ways on. Starting over deletes the draft, a bill with several dates of
 * service can be narrowed to one plan year, and missing mandatory fields can be passed over. The
 * plan year and its choices live in usePlanYears, which also changes the draft when the next
 * button is pressed.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Claims } from '@core/models';
import { Field, List, Radio } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { ClaimsChatWithUs } from '../../components/Submission/ClaimsChatWithUs';
import { Outcome } from '../../components/Submission/Outcome';
import { ViewDocumentRequiredLink } from '../../components/Submission/RequiredDocuments';
import { Section } from '../../components/Submission/Section';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { type ClaimsParamList, Screen } from '../../contract';
import { useDeleteDraft } from '../../hooks/useDeleteDraft';
import { usePlanYears } from './usePlanYears';

const { MANDATORY_FIELDS_MISSING, MULTIPLE_DATE_OF_SERVICE } = Claims.WarningCode;

export function OnlineClaimsMissingInfo() {
  const { content, navigation, state } = useClaimsContext();
  const { errorCode, missingFields = [] } =
    useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_MISSING_INFORMATION>>().params;
  const { apiError, deleteDraft, isLoading, onErrorAlertDismiss } = useDeleteDraft(state.claimDraft.submissionId);
  const { choices, onNextPress, planYear, setPlanYear } = usePlanYears();

  const texts = content.onlineClaimsMissingInfo;
  // An error code that has no warning of its own gets the texts for an unreadable document.
  const { text, title } = texts.warnings[errorCode] ?? texts.unreadable;
  // The choices are empty unless the services fall in exactly two years. With one year or three,
  // the question and the next button are left out, and starting over is no longer drawn inverted.
  const asksPlanYear = errorCode === MULTIPLE_DATE_OF_SERVICE && choices.length > 0;
  // A field without a text is left out of the list: its empty array adds nothing when flattened.
  // If that leaves no texts, the whole section goes.
  const missing = missingFields.flatMap((field) => texts.fields[field] ?? []);

  return (
    <SubmissionStep
      buttons={[
        asksPlanYear && { disabled: !planYear || isLoading, onPress: onNextPress, title: content.claimForm.next },
        { inverted: asksPlanYear, loading: isLoading, onPress: deleteDraft, title: texts.startOver },
        errorCode === MANDATORY_FIELDS_MISSING && {
          disabled: isLoading,
          inverted: true,
          onPress: () => navigation.navigate(Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO),
          title: texts.continueAnyway,
        },
      ]}
      error={apiError && { ...texts.apiError, onDismiss: onErrorAlertDismiss }}
    >
      <Outcome kind="attention" texts={[text]} title={title}>
        <ClaimsChatWithUs />
      </Outcome>
      {missing.length > 0 && (
        <Section title={texts.missingFieldsTitle}>
          <View>
            <List bodySmall>{missing}</List>
          </View>
        </Section>
      )}
      {asksPlanYear && (
        <Field label={texts.planYearQuestion}>
          <Radio
            items={choices.map(({ value, year }) => ({ label: formatLabel(texts.planYear, { year }), value }))}
            onValueChange={setPlanYear}
            value={planYear}
          />
        </Field>
      )}
      <ViewDocumentRequiredLink />
    </SubmissionStep>
  );
}

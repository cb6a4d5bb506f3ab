/*
 * Asks one question at a time until the kind of claim is known, then opens its form.
 * `useClaimsSubmissionQuestionnaire` holds the current question, the selected option and the path
 * taken, while this component renders them and does the navigating. A kind with a questionnaire of
 * its own goes to `ClaimQuestionnaire`, and the others go to the host. If there is no question to
 * ask, `HostSubmission` takes the place of the whole screen.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { Button, CardComponent, ScrollSurface, Text } from '@microapps/ui';
import { View } from 'react-native';

import { withClaimsLayout } from '../layout/ClaimsLayout';
import { useClaimsNavigation, useClaimsParams } from '../navigation';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { getFormTypeFromSubmissionType, getQuestionnaireFromSubmissionType } from './formTypes';
import { HostSubmission } from './HostSubmission';
import { RadioColumn } from './RadioColumn';
import { useClaimsSubmissionQuestionnaire } from './useClaimsSubmissionQuestionnaire';

/** Narrows a kind of claim down to one that has a form. */
export const ClaimsSubmissionFormTypeSelection = withClaimsLayout(function ClaimsSubmissionFormTypeSelection() {
  const { content, styles, testId } = useClaimsMicroappContext('claimsSubmissionFormTypeSelection');
  const navigation = useClaimsNavigation();
  const host = useNavigationHandler();
  // The route may have been opened without params. `submissionType` is then undefined, which
  // matches no entry question, so the member gets `HostSubmission`.
  const { submissionType } = useClaimsParams<'ClaimSubmissionFormTypeSelection'>() ?? {};
  const selection = useClaimsSubmissionQuestionnaire({ submissionType });
  const { answerOptions, currentQuestion: question, selectedOption } = selection;
  // Also reached when an option points to a question id that the questionnaire doesn't contain. It
  // has to follow the hooks, since it returns early.
  if (!question) return <HostSubmission submissionType={submissionType} />;

  function handleContinue(): void {
    // Undefined means that there is nowhere to go yet: usually the hook has just moved on to the
    // next question, and the state change renders it.
    const subType = selection.handleContinue();
    if (!subType) return;
    // `isAnswered` tells the host that the questions have been gone through. `DentalDds`, for
    // instance, has no questionnaire here and goes to the host, while `SupplementalClaimsAccident`
    // goes on to the form.
    if (!getQuestionnaireFromSubmissionType(subType))
      host.navigate('claims/submission', { isAnswered: true, submissionType: subType });
    else {
      const formType = getFormTypeFromSubmissionType(subType);
      // Both params carry the kind found by the questions, not the one this screen was opened
      // with. For `SupplementalClaimsAccident` the form type is `supplement-health`.
      navigation.navigate('ClaimQuestionnaire', { formType, submissionType: subType, subType });
    }
  }
  return (
    <ScrollSurface contentContainerStyle={styles.content} style={styles.container} testID={testId`container`}>
      <Text color="Schemes/On Surface" heading={1} testID={testId`title`} variant="headlineSmall">
        {question.text}
      </Text>
      <CardComponent mode="outlined" padding="Paddings/Paddings/Cards/16">
        <RadioColumn
          accessibilityLabel={question.text}
          items={answerOptions}
          onValueChange={(value) =>
            selection.handleOptionSelect(answerOptions.find((option) => option.value === value))
          }
          value={selectedOption?.value}
        />
      </CardComponent>
      <View style={styles.actions}>
        <View style={styles.action}>
          <Button
            accessibilityLabel={content.backAccessibilityLabel}
            expand
            label={content.back}
            onPress={() => {
              // `handleBack` steps to the previous question by itself and returns true only when
              // there is none, so the screen is left from the first question only.
              if (selection.handleBack()) navigation.goBack();
            }}
            testID={testId`back-button`}
            variant="outlined"
          />
        </View>
        <View style={styles.action}>
          <Button
            disabled={!selection.canContinue}
            expand
            label={content.continue}
            onPress={handleContinue}
            testID={testId`continue-button`}
          />
        </View>
      </View>
    </ScrollSurface>
  );
});

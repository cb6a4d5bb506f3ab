import { useNavigationHandler } from '@microapps/runtime';
import { Alert, FormStepper, StepNavigationButtons, Surface, UnsavedChanges } from '@microapps/ui';
import { useMemo } from 'react';
import { FormProvider } from 'react-hook-form';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { ConditionalFieldsContext } from './answers/visibility';
import { StepContent } from './groups/StepContent';
import { QuestionnaireFieldContext, type QuestionnaireFieldContextValue } from './QuestionnaireFieldContext';
import { useQuestionnaireForm } from './useQuestionnaireForm';
import { useQuestionnaireScroll } from './useQuestionnaireScroll';

type FormOptions = Omit<Parameters<typeof useQuestionnaireForm>[0], 'scrollFieldIntoView'>;
type ScrollOptions = Parameters<typeof useQuestionnaireScroll>[0];

interface QuestionnaireFormProps
  extends FormOptions, ScrollOptions, Pick<QuestionnaireFieldContextValue, 'onActionsheetOpen'> {
  testId: string;
}

/** Asks the questions of the back end's questionnaire, one step at a time. */
export function QuestionnaireForm({
  onActionsheetOpen,
  onFailure,
  onFieldScroll,
  onStepChange,
  onSubmit,
  questionnaireData,
  scrollAnchorRef,
  testId,
  unsent,
}: QuestionnaireFormProps) {
  const { content, styles } = useClaimsMicroappContext('questionnaireForm');
  const host = useNavigationHandler();
  const scroll = useQuestionnaireScroll({ onFieldScroll, onStepChange, scrollAnchorRef });
  const { registerFieldRef, scrollFieldIntoView } = scroll;
  const state = useQuestionnaireForm({ onFailure, onSubmit, questionnaireData, scrollFieldIntoView, unsent });
  const fieldContext = useMemo(() => ({ onActionsheetOpen, registerFieldRef }), [onActionsheetOpen, registerFieldRef]);

  // Opens above the form, which stays.
  const toSubmitted = { label: content.submitted, onPress: () => host.navigate('claims/history') };

  const step = (
    <>
      <ConditionalFieldsContext value={state.conditionalFields}>
        <StepContent step={state.currentStep} />
      </ConditionalFieldsContext>
      {state.failure && (
        <Alert
          buttons={state.failure === 'submitUnsettled' ? [toSubmitted] : undefined}
          testID={`${testId}-error`}
          type="error"
        >
          {content[state.failure]}
        </Alert>
      )}
      <StepNavigationButtons
        firstStep={state.firstStep}
        lastStep={state.lastStep}
        onNextPress={() => void state.handleNextPress()}
        onPreviousPress={state.handlePreviousPress}
        submitting={state.submitting}
      />
    </>
  );
  return (
    <QuestionnaireFieldContext value={fieldContext}>
      <FormProvider {...state.form}>
        <UnsavedChanges when={state.hasAnswersToLose} />
        <Surface backgroundColor="Schemes/Surface" style={styles.container} testID={`${testId}-container`}>
          <View
            onLayout={({ nativeEvent }) => scroll.onStepsContainerLayout(nativeEvent.layout.y)}
            style={styles.steps}
          >
            {state.hasMultipleSteps ? (
              <FormStepper
                currentStepIndex={state.currentStepIndex}
                onStepScrollTo={scroll.handleStepScroll}
                steps={state.stepStates}
                testId={testId}
              >
                {step}
              </FormStepper>
            ) : (
              step
            )}
          </View>
        </Surface>
      </FormProvider>
    </QuestionnaireFieldContext>
  );
}

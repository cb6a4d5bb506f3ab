/*
 * Draws what stands below the questions: alerts, the buttons to step, submit or leave, and the
 * drawer that asks what to do when a save on the way out has failed. State and actions come from
 * `useQuestionnaireFooter`; the parent supplies the page handlers and the alert about open
 * questions. Which handlers are there decides the buttons: without `onNextPress` the submit button
 * takes its place.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { Button, Drawer, InlineAlert, Text } from '@ui';

import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';
import { useQuestionnaireFooter } from './useQuestionnaireFooter';
import type { QuestionnaireForm } from './useQuestionnaireForm';

export interface QuestionnaireFooterProps {
  /** Tells what is missing. */
  alertElement: (hasNoAnswers: boolean) => ReactNode;
  /**
   * The one form of the whole questionnaire. A footer must not make its own, or it would submit
   * other values than those on the screen.
   */
  form: QuestionnaireForm;
  /** The way out is called "finish later". */
  hasCancelButton?: boolean;
  memberUid: string;
  /** Called when an open question stops the submission. */
  onInvalid: () => void;
  /** Absent on the last page. */
  onNextPress?: () => void;
  /** Absent on the first page. */
  onPreviousPress?: () => void;
  /** Each page has buttons of its own, so that none keeps the focus of the page before. */
  page?: number;
}

export function QuestionnaireFooter(props: QuestionnaireFooterProps) {
  const { alertElement, hasCancelButton, onNextPress, onPreviousPress, page } = props;
  const footer = useQuestionnaireFooter(props);
  const { content, hasNoAnswers, saving, styles } = footer;

  // Used twice below, on the page and in the drawer, as the drawer covers the page when a save
  // fails on the way out. It stands for a failed submission as well as a failed save.
  const submitError = Boolean(footer.submitError) && (
    <InlineAlert type="error">
      <Text h5 role="heading">
        {content.submitErrorTitle}
      </Text>
      <Text bodySmall>{content.submitErrorMessage}</Text>
    </InlineAlert>
  );

  function onSaveExitPress() {
    footer.metrics.trackAction(
      MY_HEALTH_DASHBOARD_TAGS.ACTIONS.QUESTIONNAIRE_DETAIL_EXIT_YES_BUTTON,
      footer.analyticsData,
    );
    // Leaves for the dashboard once the draft is saved. If the save fails again, the drawer stays
    // open with the error in it, and the member can try once more or leave without saving.
    void footer.onSavePress({ navigateToMyHealthDashboard: true });
  }

  // The key on the fragment makes React build new buttons for each page. In the drawer, the first
  // button saves and leaves, while the second leaves at once and gives up what isn't saved. Both
  // are disabled during a save, so that the member can't leave halfway through it. Closing the
  // drawer by `onRequestClose` just hides it and stays on the questionnaire.
  return (
    <View style={hasCancelButton ? styles.buttonContainer : styles.container}>
      {(footer.showUnansweredQuestionsAlert || hasNoAnswers) && alertElement(hasNoAnswers)}
      {submitError}
      <Fragment key={page}>
        {onPreviousPress && <Button inverted onPress={onPreviousPress} title={content.previousButton} />}
        {onNextPress ? (
          <Button onPress={onNextPress} title={content.nextButton} />
        ) : (
          <Button loading={footer.isSubmitting} onPress={footer.onSubmitPress} title={content.submitButton} />
        )}
        <Button
          inverted
          loading={saving}
          onPress={footer.onExitPress}
          title={hasCancelButton ? content.cancelButtonText : content.exitButton}
        />
      </Fragment>
      <Drawer
        buttons={[
          {
            accessibilityLabel: content.saveExitButtonAccessibilityLabel,
            disabled: saving,
            loading: saving,
            onPress: onSaveExitPress,
            title: content.saveExitButton,
          },
          {
            accessibilityLabel: content.cancelButtonAccessibilityLabel,
            disabled: saving,
            inverted: true,
            onPress: footer.onCancelPress,
            title: content.cancelButton,
          },
        ]}
        onRequestClose={() => footer.setExitDrawerVisible(false)}
        title={content.exitDrawerTitle}
        visible={footer.exitDrawerVisible}
      >
        <Text body>{content.exitDrawerBody}</Text>
        {submitError}
      </Drawer>
    </View>
  );
}

/*
 * Holds the page's button layout and the button that saves a draft without leaving the page. A
 * press first has the page hand over what is still being typed, then saves the questionnaire as in
 * progress, and on success records the time that the last save banner shows. `isSaveSynced` is
 * read here as "there is something to save", so it has to be true for a save to start.
 */
import { DateTime } from 'luxon';
import type { ComponentProps } from 'react';
import { View, type ViewProps } from 'react-native';

import { Button } from '@ui';

import { useContent, useLocale, useStyles } from '../../../core/hooks';
import type { QuestionnaireConfigEntry } from '../../config/types';
import { type QuestionnaireCategory, QuestionnaireStatus } from '../../records';
import { useDigitalQuestionnaire } from '../../useDigitalQuestionnaire';

interface DigitalQuestionnaireButtonProps {
  button: ComponentProps<typeof Button>;
  view?: ViewProps;
}

/** One of the page's buttons, below each other. */
export function DigitalQuestionnaireButton({ button, view }: DigitalQuestionnaireButtonProps) {
  // Both spreads below come last, so a `style` in `view` or `styles` in `button` replaces the
  // default and is not merged with it.
  const { buttonSize, buttonView } = useStyles().digitalQuestionnaireButtons;
  return (
    <View style={buttonView} {...view}>
      <Button styles={{ container: buttonSize }} {...button} />
    </View>
  );
}

/**
 * What a save needs to know, shared with the buttons in the drawers.
 */
export interface SaveProps {
  category?: QuestionnaireCategory;
  config?: QuestionnaireConfigEntry;
  questionnaireId: string;
}

interface SaveButtonProps extends SaveProps {
  /**
   * Keeps the button enabled during typing, when the view model may not yet know of the new text.
   */
  isTyping: boolean;
  /** Hands over what is still being typed, and leads to an answer that can't be saved. */
  onPress: () => void;
}

export function DigitalQuestionnaireSaveButton(props: SaveButtonProps) {
  const { category, config, isTyping, questionnaireId } = props;
  const { state, viewModel } = useDigitalQuestionnaire();
  const { save: texts } = useContent().questionnaire.digitalQuestionnaireButtonsContent;
  const locale = useLocale();
  const { analytics, lastSaveBanner } = config?.digitalQuestionnaireFeatures ?? {};
  // A draft that overtakes a submission would open the questionnaire again.
  const isDisabled = !(isTyping || viewModel.isSaveSynced) || state.loading;

  function onPress(): void {
    // Has to come first: it hands over the draft, and the check of `isSaveSynced` below must see
    // the result. With nothing to save after that, the press ends there, though it has been
    // tracked.
    props.onPress();
    viewModel.trackAnalyticsAction(analytics?.action?.saveButton);
    if (!viewModel.isSaveSynced) return;
    // Taken before the request starts, so the banner shows when the member pressed and not when
    // the save finished. Without a configured format, Luxon's `t` gives the short time of the
    // locale.
    const time = DateTime.now().toFormat(lastSaveBanner?.dateFormat ?? 't', { locale });
    // Runs only once the save has succeeded, so a failed one leaves the earlier time standing.
    const onSuccess = () => {
      viewModel.setLastSaveTime(time);
      viewModel.resetSave();
    };
    void viewModel.saveContinue(questionnaireId, category, QuestionnaireStatus.IN_PROGRESS, onSuccess, () => {}, false);
  }

  return (
    <DigitalQuestionnaireButton
      button={{
        accessibilityHint: isDisabled
          ? texts.accessibilityHintForDisabledState
          : texts.accessibilityHintForEnabledState,
        accessibilityLabel: texts.value,
        disabled: isDisabled,
        inverted: true,
        onPress,
        testID: texts.value,
        title: texts.value,
      }}
    />
  );
}

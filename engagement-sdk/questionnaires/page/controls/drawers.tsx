/*
 * Provides the drawer used when leaving a questionnaire and its two saving buttons. Both buttons
 * close their drawer and then go through `useSaveAndLeave`, which saves, resets the view model and
 * navigates, in that order. They differ in where they lead by default: the first may go back
 * through the pages, the second goes to the dashboard. A `destination` from the caller overrides
 * either.
 */
import { BottomDrawer } from '@components';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Engagement } from '@core/models';
import { Button } from '@ui';

import { useContent, useStyles } from '../../../core/hooks';
import { useViewModel } from '../../../core/useViewModel';
import { fillTag } from '../../config/fillTag';
import { QuestionnaireStatus } from '../../records';
import { useDigitalQuestionnaire } from '../../useDigitalQuestionnaire';
import { useDrawerLook } from '../../welcome/drawers';
import type { SaveProps } from './buttons';

interface QuestionnaireBottomDrawerProps {
  body: string;
  children: ReactNode;
  onPressClose: () => void;
  title: string;
  visible: boolean;
}

export function QuestionnaireBottomDrawer({
  body,
  children,
  onPressClose,
  title,
  visible,
}: QuestionnaireBottomDrawerProps) {
  // The children are the drawer's buttons and share one container below the body text.
  const { discardContainer } = useStyles().questionnaireBottomDrawer;
  return (
    <BottomDrawer
      body={body}
      onClosePressed={onPressClose}
      showing={visible}
      showTavrin
      styleOverrides={useDrawerLook()}
      title={title}
    >
      <View style={discardContainer}>{children}</View>
    </BottomDrawer>
  );
}

interface DrawerSaveProps extends SaveProps {
  /** Where the member was going, if that is not the usual way out. */
  destination?: () => void;
  /** Closes the drawer that holds the button. */
  dismissDrawer: () => void;
  /** The number of the page, which is also how many there are to go back. */
  screen?: number;
}

/** Saves the answers and then leaves. With nothing to save it only leaves. */
function useSaveAndLeave({ category, destination, questionnaireId }: Omit<DrawerSaveProps, 'dismissDrawer'>) {
  // Returns a function and does no work itself, so the button decides when to save and can pass
  // its own way out.
  const { viewModel } = useDigitalQuestionnaire();
  const [navigation] = useViewModel('questionNavigation');
  const toDashboard = () => navigation.navigateToDashboard();
  return (leave = toDashboard) => {
    // With nothing to save, the `leave` that was passed in is not used: the way leads to
    // `destination` or else to the dashboard.
    if (!viewModel.isSaveSynced) {
      viewModel.resetViewModel();
      (destination ?? toDashboard)();
    } else if (!viewModel.state.loading) {
      // Resetting and leaving wait for success. Done earlier, the reset would run while the
      // answers were still being saved, and a failed save would find the member gone from the
      // page.
      const onSuccess = () => {
        viewModel.resetViewModel();
        (destination ?? leave)();
      };
      // Starts only when nothing is loading, so a second press can't send a second save. The
      // promise is not awaited; what follows a success is in `onSuccess`.
      void viewModel.saveContinue(
        questionnaireId,
        category,
        QuestionnaireStatus.IN_PROGRESS,
        onSuccess,
        () => {},
        true,
      );
    }
  };
}

function useDrawerTexts(questionnaireId: string) {
  const { questionnaireBottomDrawerContent: all } = useContent().questionnaire;
  // The wider type admits that a questionnaire may have no texts of its own. The result is then
  // undefined, which is why the buttons read it with `?.`.
  const texts: Partial<Record<string, (typeof all)[Engagement.QuestionnaireID]>> = all;
  return texts[questionnaireId];
}

export function QuestionnaireBottomDrawerSaveYesButton({ dismissDrawer, screen, ...save }: DrawerSaveProps) {
  const { viewModel } = useDigitalQuestionnaire();
  const [navigation] = useViewModel('questionNavigation');
  const saveAndLeave = useSaveAndLeave(save);
  const texts = useDrawerTexts(save.questionnaireId)?.saveButton;
  const features = save.config?.digitalQuestionnaireFeatures;

  const onPress = () => {
    dismissDrawer();
    const tags = features?.analytics?.action;
    // Without a page number the tag is filled with "1", which matches the first page.
    viewModel.trackAnalyticsAction(fillTag(tags?.saveExitButton, tags?.replacingKeyword, String(screen ?? 1)));
    // This way out applies after a successful save and only without a `destination`. The
    // configuration can choose the dashboard; otherwise the member goes back by `screen`, so from
    // page 3 by 3 screens, past the pages before it.
    saveAndLeave(() => {
      const { saveYesButton } = features?.navigation?.questionnaireBottomDrawer ?? {};
      if (saveYesButton?.navigateToMyHealthDashboard) navigation.navigateToDashboard();
      else navigation.navigateToPreviousScreen(screen);
    });
  };

  return (
    <Button
      accessibilityHint={texts?.accessibilityHint}
      onPress={onPress}
      small
      testID={texts?.value}
      title={texts?.value}
    />
  );
}

export function QuestionnaireBottomDrawerTryAgainSaveButton({ dismissDrawer, ...save }: DrawerSaveProps) {
  const saveAndLeave = useSaveAndLeave(save);
  const label = useDrawerTexts(save.questionnaireId)?.tryAgain;
  // Dismissing comes first because it clears the failure that keeps this drawer open. The new
  // attempt then starts from a clear flag.
  const onPress = () => {
    dismissDrawer();
    saveAndLeave();
  };
  return <Button onPress={onPress} small testID={label} title={label} />;
}

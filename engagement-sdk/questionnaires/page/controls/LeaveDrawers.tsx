/*
 * Renders the two drawers that can stand between a page and leaving it: one asks whether to save,
 * the other offers another attempt. The first is opened by the parent through `asksToSave`, the
 * second by `state.save.showTryAgain` in the shared view model. Both get the same save details and
 * the same discard button, so leaving without saving works alike from either.
 */
import { Button } from '@ui';

import { useContent } from '../../../core/hooks';
import { useViewModel } from '../../../core/useViewModel';
import { fillTag } from '../../config/fillTag';
import type { QuestionnaireConfigEntry } from '../../config/types';
import { useDigitalQuestionnaire } from '../../useDigitalQuestionnaire';
import type { PageParams } from '../pageParams';
import {
  QuestionnaireBottomDrawer,
  QuestionnaireBottomDrawerSaveYesButton,
  QuestionnaireBottomDrawerTryAgainSaveButton,
} from './drawers';

interface LeaveDrawersProps {
  asksToSave: boolean;
  closeQuestion: () => void;
  config?: QuestionnaireConfigEntry;
  /** Where the member was going, if that is not the usual way out. */
  destination?: () => void;
  params: PageParams;
}

/** Asks whether to save before leaving, and again when that has failed. */
export function LeaveDrawers({ asksToSave, closeQuestion, config, destination, params }: LeaveDrawersProps) {
  const { category, questionnaireId, screen } = params;
  const { state, viewModel } = useDigitalQuestionnaire();
  const [navigation] = useViewModel('questionNavigation');
  const { saveDrawer, tryAgainDrawer } = useContent().questionnaireScreens;
  // Spreads the present `save` state so that only the flag changes. Clearing the flag is also what
  // closes the second drawer, as its visibility is read from there.
  const forgetFailure = () => viewModel.setState({ save: { ...state.save, showTryAgain: false } });
  const save = { category, config, destination, questionnaireId };

  // Serves both drawers, so it closes the first and clears the flag of the second, whichever was
  // open. The view model is reset before the navigation.
  const onDiscard = () => {
    closeQuestion();
    forgetFailure();
    const tags = config?.digitalQuestionnaireFeatures?.analytics?.action;
    // The page number fills the tag's keyword, so discarding on page 3 passes "3".
    viewModel.trackAnalyticsAction(fillTag(tags?.exitNoButton, tags?.replacingKeyword, String(screen)));
    viewModel.resetViewModel();
    // A given destination replaces the dashboard; the two are not combined.
    if (destination) destination();
    else navigation.navigateToDashboard();
  };
  const discardButton = (
    <Button inverted onPress={onDiscard} small testID={saveDrawer.discard} title={saveDrawer.discard} />
  );

  return (
    <>
      <QuestionnaireBottomDrawer
        body={saveDrawer.body}
        onPressClose={closeQuestion}
        title={saveDrawer.title}
        visible={asksToSave}
      >
        <QuestionnaireBottomDrawerSaveYesButton {...save} dismissDrawer={closeQuestion} screen={screen} />
        {discardButton}
      </QuestionnaireBottomDrawer>
      <QuestionnaireBottomDrawer
        body={tryAgainDrawer.body}
        onPressClose={forgetFailure}
        title={tryAgainDrawer.title}
        visible={state.save.showTryAgain}
      >
        <QuestionnaireBottomDrawerTryAgainSaveButton {...save} dismissDrawer={forgetFailure} />
        {discardButton}
      </QuestionnaireBottomDrawer>
    </>
  );
}

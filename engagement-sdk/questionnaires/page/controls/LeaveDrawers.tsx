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
  config?: QuestionnaireConfigEntry;
  params: PageParams;
  setAsksToSave: (asks: boolean) => void;
}

/** Asks whether to save before leaving, and again when that has failed. */
export function LeaveDrawers({ asksToSave, config, params, setAsksToSave }: LeaveDrawersProps) {
  const { category, questionnaireId, screen } = params;
  const { state, viewModel } = useDigitalQuestionnaire();
  const [navigation] = useViewModel('questionNavigation');
  const { saveDrawer, tryAgainDrawer } = useContent().questionnaireScreens;
  const close = () => setAsksToSave(false);
  const forgetFailure = () => viewModel.setState({ save: { ...state.save, showTryAgain: false } });
  const save = { category, config, questionnaireId };

  const onDiscard = () => {
    close();
    forgetFailure();
    const tags = config?.digitalQuestionnaireFeatures?.analytics?.action;
    viewModel.trackAnalyticsAction(fillTag(tags?.exitNoButton, tags?.replacingKeyword, String(screen)));
    viewModel.resetViewModel();
    navigation.navigateToDashboard();
  };
  const discardButton = (
    <Button inverted onPress={onDiscard} small testID={saveDrawer.discard} title={saveDrawer.discard} />
  );

  return (
    <>
      <QuestionnaireBottomDrawer
        body={saveDrawer.body}
        onPressClose={close}
        title={saveDrawer.title}
        visible={asksToSave}
      >
        <QuestionnaireBottomDrawerSaveYesButton {...save} dismissDrawer={close} screen={screen} />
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

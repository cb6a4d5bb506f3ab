/*
 * Holds the two confirmation popups of an activity, whose visibility is kept in the activity view
 * model, so that other components can raise them. Refusing or pressing the backdrop only hides
 * them.
 */
import { Popup } from '@components';

import { useContent } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';

/** The questions before an activity begins, or takes the place of another. */
export function MultiDayPopups() {
  const [viewModel, { extra }] = useViewModel('actionPlanActivity');
  const { multiDay: texts } = useContent().actionPlans;
  const hide = () => viewModel.hideModal();
  // Hiding comes first, because hideModal serves both popups and, if called afterwards, could
  // close one that the attempt itself raises.
  const start = () => {
    hide();
    void viewModel.tryActivity();
  };
  // The member has now agreed to the change, so this calls startActivity and not tryActivity.
  const change = () => {
    hide();
    void viewModel.startActivity();
  };
  return (
    <>
      <Popup
        body={texts.startThisChallengeModalBody}
        buttons={[
          { onPress: hide, text: texts.startThisChallengeModalSecondaryButton },
          { onPress: start, text: texts.startThisChallengeModalPrimaryButton, type: 'primary' },
        ]}
        isVisible={extra.showStartThisChallengeModal}
        onBackdropPress={hide}
        title={texts.startThisChallengeModalTitle}
      />
      <Popup
        body={texts.changeModalContent}
        buttons={[
          { onPress: hide, text: texts.changeModalNo },
          { onPress: change, text: texts.changeModalYes, type: 'primary' },
        ]}
        isVisible={extra.showNewActivityModal}
        onBackdropPress={hide}
        title={texts.changeModalTitle}
      />
    </>
  );
}

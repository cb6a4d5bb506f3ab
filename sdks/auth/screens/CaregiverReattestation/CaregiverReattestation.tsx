/*
 * Asks a caregiver, in the middle of a login, whether they still are one, and shows the dialog
 * that follows from the answer. The hook supplies the state and the handlers. This component turns
 * them into a yes or no question and a popup.
 */
import { Popup, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { CaregiverQuestion } from '../../components/CaregiverQuestion';
import { InterruptedLogin } from '../../components/InterruptedLogin';
import { CAREGIVER_TAGS } from '../../tags';
import { useCaregiverReattestation } from './useCaregiverReattestation';

export const CaregiverReattestation = withPageAlert(function CaregiverReattestation() {
  const { okay } = useAuthContextOnly().content.caregiver.common;
  // `isStillCaregiver` has three states: true for yes, false for no, and undefined while nothing
  // is chosen, which matches neither choice.
  const { dialog, isStillCaregiver, onOkayPress, setIsStillCaregiver, ...question } = useCaregiverReattestation();

  // The popup is mounted while the hook has a dialog. Its button and a close request share one
  // handler, because closing it has to carry the login on or end it just as the button does.
  return (
    <InterruptedLogin>
      <CaregiverQuestion
        {...question}
        answer={isStillCaregiver}
        choices={[
          { label: question.labels.yes, value: true },
          { label: question.labels.no, value: false },
        ]}
        onAnswer={setIsStillCaregiver}
        termsTag={CAREGIVER_TAGS.ACTIONS.CAREGIVER_REATTESTATION_TERMS_OF_USE_LINK}
        testID="auth.caregiver.reattestation"
      >
        {dialog && (
          <Popup
            buttons={[{ onPress: onOkayPress, text: okay }]}
            message={dialog.body}
            onRequestClose={onOkayPress}
            title={dialog.title}
            visible
          />
        )}
      </CaregiverQuestion>
    </InterruptedLogin>
  );
});

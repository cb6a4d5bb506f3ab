/*
 * Supplies the registration version of the screen that asks which kind of ID the member has. The
 * current line of business decides which kinds are listed, and the link swaps that line in the
 * shared context, which changes the list. Choosing a kind clears any recovery state before the
 * form opens with that kind as its route parameter.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { Business } from '@core/models';

import { useAuthContext } from '../../AuthContext';
import { ValidateMemberIdOption } from '../../constants';
import { Screen } from '../../navigation/routes';
import { initialForgotUsernamePasswordState } from '../../state';
import { REGISTRATION_TAGS } from '../../tags';
import type { SelectIdentificationTypeModel } from '../SelectIdentificationType/SelectIdentificationType';
import { useIdentificationItems } from '../SelectIdentificationType/useIdentificationItems';

const { ACTIVATION_CODE, EMPLOYEE_ID, MEMBER_ID, STATE_RID, STUDENT_ID } = ValidateMemberIdOption;

/**
 * The activation code, employee ID and student ID are offered only on the commercial line, the
 * state RID only on the other.
 */
const KINDS = {
  [Business.COMMERCIAL]: [MEMBER_ID, ACTIVATION_CODE, EMPLOYEE_ID, STUDENT_ID],
  [Business.TOLVA]: [MEMBER_ID, STATE_RID],
};

export function useRegistrationSelectIdentificationType(): SelectIdentificationTypeModel {
  const { content, metrics, navigation, setBusinessContext, setState, state } = useAuthContext();
  const labels = content.register.selectIdentificationType;
  // With two lines, the link always names the one not in use.
  const otherLine = state.business === Business.TOLVA ? Business.COMMERCIAL : Business.TOLVA;
  useAnalyticsOnFocus({ tag: REGISTRATION_TAGS.STATES.REGISTRATION_IDENTIFICATION_TYPE });

  return {
    content: labels,
    enabledIdentificationItems: useIdentificationItems(KINDS[state.business]),
    // Who comes from the stored accounts has not been asked for the kind of plan.
    link: { label: labels.switchTo[otherLine], onPress: () => setBusinessContext({ business: otherLine }) },
    onIdentificationLinkPress({ id }) {
      metrics.trackAction(REGISTRATION_TAGS.ACTIONS.REGISTRATION_IDENTIFICATION_TYPE_LINK, { identificationType: id });
      // The shared form would take this for a recovery that was left earlier.
      setState({ forgotUsernamePassword: initialForgotUsernamePasswordState });
      navigation.navigate(Screen.REGISTER_VALIDATE_MEMBER_INFO, { selectedValidateMemberOption: id });
    },
  };
}

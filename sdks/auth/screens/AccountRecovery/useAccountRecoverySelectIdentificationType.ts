import { useAnalyticsOnFocus } from '@core/hooks';
import { Business } from '@core/models';

import { useAuthContext } from '../../AuthContext';
import { ValidateMemberIdOption } from '../../constants';
import { Screen } from '../../navigation/routes';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';
import type { SelectIdentificationTypeModel } from '../SelectIdentificationType/SelectIdentificationType';
import { useIdentificationItems } from '../SelectIdentificationType/useIdentificationItems';

const { EMAIL_ADDRESS, EMPLOYEE_ID, MEMBER_ID, STATE_RID, STUDENT_ID } = ValidateMemberIdOption;

/** What each back end can search by. */
const KINDS: Record<Business, ValidateMemberIdOption[]> = {
  COMMERCIAL: [MEMBER_ID, EMAIL_ADDRESS, EMPLOYEE_ID, STUDENT_ID],
  TOLVA: [MEMBER_ID, STATE_RID],
};

export function useAccountRecoverySelectIdentificationType(): SelectIdentificationTypeModel {
  const { content, metrics, navigation, setBusinessContext, state } = useAuthContext();
  const otherLine = state.business === Business.TOLVA ? Business.COMMERCIAL : Business.TOLVA;
  useAnalyticsOnFocus({ tag: ACCOUNT_RECOVERY_TAGS.STATES.IDENTIFICATION_TYPE });

  return {
    content: content.accountRecovery.selectIdentificationType,
    enabledIdentificationItems: useIdentificationItems(KINDS[state.business]),
    // Who comes from the stored accounts has not been asked for the kind of plan.
    link: {
      label: content.register.selectIdentificationType.switchTo[otherLine],
      onPress: () => setBusinessContext({ business: otherLine }),
    },
    onIdentificationLinkPress({ id }) {
      metrics.trackAction(ACCOUNT_RECOVERY_TAGS.ACTIONS.IDENTIFICATION_TYPE_LINK, { type: id });
      navigation.navigate(Screen.ACCOUNT_RECOVERY_VALIDATE_MEMBER_INFORMATION, { selectedValidateMemberOption: id });
    },
  };
}

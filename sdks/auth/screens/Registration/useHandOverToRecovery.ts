/*
 * Rebuilds the navigation stack so that a registering member lands in account recovery. With
 * usable values it first stores a fresh recovery state and then opens the recovery form with them;
 * otherwise it stops at the recovery menu.
 */
import { useAuthContext } from '../../AuthContext';
import { AccountRecoveryOptions, ValidateMemberIdOption } from '../../constants';
import { AuthFeatures } from '../../contract';
import { Screen } from '../../navigation/routes';
import { initialForgotUsernamePasswordState } from '../../state';
import type { MemberFormValues } from '../ValidateMemberInfo/validateMemberSchema';

const { FORGOT_USERNAME } = AccountRecoveryOptions;

/** Leads a member who has an account already to recovery, with what they have typed if recovery can use it. */
export function useHandOverToRecovery(kind: ValidateMemberIdOption) {
  const { features, navigation, setState } = useAuthContext();
  const takesValues =
    features.isEnabled(AuthFeatures.VALIDATE_FUP_FOR_ALREADY_REGISTERED_MEMBER) &&
    kind !== ValidateMemberIdOption.ACTIVATION_CODE;

  return (values?: MemberFormValues) => {
    const landing = [{ name: Screen.LOGIN }, { name: Screen.ACCOUNT_RECOVERY }] as const;
    // An empty ID counts as nothing typed. Index 1 puts recovery on top, with login beneath it for
    // going back.
    if (!takesValues || !values?.id) return navigation.reset({ index: 1, routes: [...landing] });

    // Starting from the initial state drops whatever an earlier recovery left behind.
    setState({
      forgotUsernamePassword: {
        ...initialForgotUsernamePasswordState,
        forgotUsernamePasswordData: { accountRecoveryFlow: FORGOT_USERNAME },
      },
    });
    const params = {
      registrationFormValues: values,
      selectedAccountRecoveryFlow: FORGOT_USERNAME,
      selectedValidateMemberOption: kind,
    };
    // Index 3 is the last of four routes, so going back passes through the choice of
    // identification type.
    return navigation.reset({
      index: 3,
      routes: [
        ...landing,
        { name: Screen.ACCOUNT_RECOVERY_SELECT_IDENTIFICATION_TYPE },
        { name: Screen.ACCOUNT_RECOVERY_VALIDATE_MEMBER_INFORMATION, params },
      ],
    });
  };
}

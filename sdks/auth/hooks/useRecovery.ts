/*
 * Gives the recovery screens the shared recovery state and the moves between them. A recovery
 * starts by recording its flow, then stores the member who was found, has a code sent to a chosen
 * contact, and ends at the new password screen once identity is proven. Later steps read what
 * earlier ones stored, so `sendCode` relies on the member that `onMemberFound` has put into the
 * state.
 */
import { CommonActions } from '@react-navigation/native';

import { LongForm } from '@core/forms';

import { useAuthContext } from '../AuthContext';
import type { AccountRecoveryOptions } from '../constants';
import { Screen } from '../navigation/routes';
import type { ChosenContact } from '../screens/TwoFactorChallenge/useTwoFactorChallenge';
import type { MemberSearchResult } from '../services/accountRecovery/types';
import { initialForgotUsernamePasswordState, type AuthState, type RecoveryMember } from '../state';

type RecoveryData = AuthState['forgotUsernamePassword']['forgotUsernamePasswordData'];

/** The state of an account recovery, and the steps that several of its screens take. */
export function useRecovery() {
  const { accountRecoveryService, navigation, setState, state } = useAuthContext();
  const { answersForm, forgotUsernamePasswordData, memberInfo } = state.forgotUsernamePassword;

  // Merges into what is held when the update is applied, not into this render's copy. Keys left
  // out keep their old values, while a key given as undefined overwrites.
  function update(member: Partial<RecoveryMember>, data?: RecoveryData, newForm?: LongForm) {
    setState(({ forgotUsernamePassword: held }) => ({
      forgotUsernamePassword: {
        answersForm: newForm ?? held.answersForm,
        forgotUsernamePasswordData: { ...held.forgotUsernamePasswordData, ...data },
        memberInfo: { ...held.memberInfo, ...member },
      },
    }));
  }

  // Members under strict two-factor rules, and those with a missing or empty question list, get no
  // handler for the questions link.
  const hasQuestions = !memberInfo.hasStrict2fa && Boolean(memberInfo.securityQuestions?.length);

  return {
    answersForm,
    flow: forgotUsernamePasswordData.accountRecoveryFlow,
    memberInfo,
    onSecurityQuestionsPress: hasQuestions
      ? () => navigation.navigate(Screen.ACCOUNT_RECOVERY_SECURITY_QUESTIONS)
      : undefined,

    startRecovery(accountRecoveryFlow: AccountRecoveryOptions) {
      update({}, { accountRecoveryFlow });
      navigation.navigate(Screen.ACCOUNT_RECOVERY_SELECT_IDENTIFICATION_TYPE);
    },

    /** Nothing of whoever was found before is kept, least of all their user name, answers or reset link. */
    onMemberFound(found: MemberSearchResult, identity: Partial<RecoveryMember>, data: RecoveryData) {
      // The member has gone back meanwhile, and may be recovering another account by now.
      if (!navigation.isFocused()) return;
      const {
        brandCode,
        mfaRiskId,
        otpOptions: otp,
        securityQuestions,
        strictTwoFactorChallenge: hasStrict2fa,
        token,
        webguid: webGuid,
      } = found;
      // `update` merges, so the last two keys are set to undefined outright; left out, an earlier
      // member's reset token would survive and be sent with the next code request.
      const blank = {
        ...initialForgotUsernamePasswordState.memberInfo,
        memberType: undefined,
        resetPasswordBypassToken: undefined,
      };
      // `identity` comes last, so its values win over those of the search result.
      const member = { ...blank, brandCode, hasStrict2fa, otp, securityQuestions, token, webGuid, ...identity };
      update(member, data, new LongForm());
      // Replaces the whole object, which drops the ids of a code sent earlier; `sendCode` then
      // adds its own beside `mfaRiskId`.
      setState({ twoFactorAuthentication: { mfaRiskId } });
      navigation.navigate(Screen.ACCOUNT_RECOVERY_TWO_FACTOR_CHALLENGE);
    },

    async sendCode({ channel, id }: ChosenContact) {
      const { memberType, resetPasswordBypassToken, webGuid } = memberInfo;
      // Without a reset token this is undefined, and spreading it adds nothing: the request holds
      // just `channel` and `id`.
      const link = resetPasswordBypassToken ? { memberType, resetPasswordBypassToken, webGuid } : undefined;
      const { contactUid, mfaDeviceId, mfaUserId } = await accountRecoveryService.sendOneTimePassword({
        channel,
        id,
        ...link,
      });
      // Reached only if sending succeeded; a failure goes to the caller and leaves the held ids as
      // they were.
      setState(({ twoFactorAuthentication: held }) => ({
        twoFactorAuthentication: { ...held, contactUid, mfaDeviceId, mfaUserId },
      }));
    },

    /** The steps behind the member are spent, so going back from the last one leads to the login screen. */
    onIdentityProven(username: string) {
      if (!navigation.isFocused()) return;
      update({ username });
      // Index 1 shows the password screen on top of the login screen. Reusing the first route's
      // key keeps that screen mounted instead of creating another.
      navigation.dispatch(({ routes }) =>
        CommonActions.reset({
          index: 1,
          routes: [{ key: routes[0]?.key, name: Screen.LOGIN }, { name: Screen.ACCOUNT_RECOVERY_FORGOT_PASSWORD }],
        }),
      );
    },
  };
}

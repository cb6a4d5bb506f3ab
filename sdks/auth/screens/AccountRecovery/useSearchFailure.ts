/*
 * Sorts the errors of a member search by a fixed order of checks. A lost connection comes first
 * and offers the retry, then a member not found gets a banner if the generic error feature is on,
 * and what remains opens a popup. That popup starts from the hard stop texts, which `popupFor`
 * overrides for the errors it knows.
 */
import { callPhoneNumber } from '@core/device';
import { isConnectionError } from '@core/errors';
import type { PopupParams } from '@core/models';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { ValidateMemberIdOption } from '../../constants';
import { AuthFeatures } from '../../contract';
import { useErrorPopup } from '../../hooks/useErrorPopup';
import { Screen } from '../../navigation/routes';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';
import {
  AccountRecoveryMemberInvalidRegistrationError,
  AccountRecoveryMemberNotFoundError,
  AccountRecoveryMemberUnder18NotRegisteredError,
} from '../../utils/errors/accountRecovery';

/** Turns a failed member search into a popup or a banner, each with its way out. */
export function useSearchFailure() {
  const { content, features, metrics, navigation } = useAuthContext();
  const { addError } = usePageAlert();
  const { close, open, openConnectionFailure, popupParams } = useErrorPopup();
  const { errors } = content.forgotUsernamePassword;

  // Closes the popup before the action runs, so it is not left open over the screen or call that
  // follows.
  const closeAnd = (action: () => void) => () => {
    close();
    action();
  };

  // Gives just the parts that differ from the hard stop popup; undefined means that popup stays as
  // it is.
  function popupFor(error: unknown): Partial<PopupParams> | undefined {
    if (error instanceof AccountRecoveryMemberInvalidRegistrationError) {
      return {
        ...errors.invalidRegistrationError,
        onPrimaryPress: closeAnd(() =>
          navigation.navigate(Screen.REGISTER_VALIDATE_MEMBER_INFO, {
            fromAccountRecovery: true,
            selectedValidateMemberOption: ValidateMemberIdOption.MEMBER_ID,
          }),
        ),
      };
    }
    if (error instanceof AccountRecoveryMemberUnder18NotRegisteredError) {
      return {
        ...errors.memberUnder18NotRegisteredError,
        onSecondaryPress: closeAnd(() => navigation.popTo(Screen.LOGIN)),
      };
    }
    return undefined;
  }

  function showFailure(error: unknown, retry: () => void) {
    metrics.trackState(ACCOUNT_RECOVERY_TAGS.STATES.ERROR_MODAL);
    if (isConnectionError(error)) return openConnectionFailure(retry);
    // With the feature off, a member not found falls through to the hard stop popup below.
    if (error instanceof AccountRecoveryMemberNotFoundError && features.isEnabled(AuthFeatures.GENERIC_AUTH_ERROR)) {
      return addError({
        ...errors.medicaidErrorBanner,
        onDismiss: () => metrics.trackAction(ACCOUNT_RECOVERY_TAGS.ACTIONS.ERROR_CLOSE_BUTTON),
        testID: 'auth.accountRecovery.errorBanner',
      });
    }
    // The order of the spreads matters, because the later one wins. An invalid registration
    // replaces the call to the help desk with a move to registration, while the under 18 error
    // brings a secondary press and leaves the primary handler in place.
    return open({
      ...errors.hardStopError,
      onPrimaryPress: closeAnd(() => callPhoneNumber(content.helpDeskNumber)),
      ...popupFor(error),
    });
  }

  return { popupParams, showFailure };
}

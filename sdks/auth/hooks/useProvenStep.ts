import { CommonModalEvent, eventBus } from '@core/events';

import { useAuthContext } from '../AuthContext';
import { initialForgotUsernamePasswordState } from '../state';
import { initialRegistrationState } from '../state/registration';
import { useIdleLimit } from './useIdleLimit';

/** In each step after the member has proved who they are. One that is left open would let anyone take the account. */
export function useProvenStep({ isDone = false } = {}): void {
  const { content, navigation, setState } = useAuthContext();
  useIdleLimit(() => {
    if (isDone || !navigation.isFocused()) return;
    navigation.popToTop();
    setState({
      forgotUsernamePassword: initialForgotUsernamePasswordState,
      registration: initialRegistrationState,
      twoFactorAuthentication: {},
    });
    eventBus.emit(CommonModalEvent.SHOW, content.common.idle);
  });
}

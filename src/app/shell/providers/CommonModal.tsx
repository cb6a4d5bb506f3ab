import { useCallback, useState } from 'react';

import {
  AuthEvent,
  type CommonModalConfig,
  type CommonModalCustomConfig,
  CommonModalEvent,
  isCommonModalPresetConfig,
} from '@core/events';
import { useEventBus } from '@core/hooks';
import { Popup } from '@ui';

import { useTavrinContext } from '../../state';

const endsSession = (config: CommonModalConfig) =>
  isCommonModalPresetConfig(config) && config.preset === 'sessionExpired';

/** The one popup that any part of the app can raise through the event bus. */
export function CommonModal() {
  const { content } = useTavrinContext();
  // A hidden popup keeps its configuration, so that it can fade out with its texts.
  const [{ config, visible }, setModal] = useState<{ config: CommonModalConfig; visible: boolean }>({
    config: {},
    visible: false,
  });

  const show = useCallback(
    (next: CommonModalConfig) =>
      setModal((modal) =>
        // The request that found the session expired fails too. Its error must not replace the popup that signs out.
        modal.visible && endsSession(modal.config) && !endsSession(next) ? modal : { config: next, visible: true },
      ),
    [],
  );
  const hide = useCallback(() => setModal((modal) => ({ ...modal, visible: false })), []);
  useEventBus(CommonModalEvent.SHOW, show);
  useEventBus(CommonModalEvent.HIDE, hide);
  useEventBus(AuthEvent.LOGOUT, hide);

  const preset = content.commonModal[isCommonModalPresetConfig(config) ? config.preset : 'error'];
  const { buttons = [{ text: preset.button }], message, onDismiss, testID, title }: CommonModalCustomConfig = config;

  function close(action?: () => void) {
    if (!visible) return;
    hide();
    action?.();
    onDismiss?.();
  }

  return (
    <Popup
      buttons={buttons.map((button) => ({ ...button, onPress: () => close(button.onPress) }))}
      message={message ?? preset.message}
      onRequestClose={() => close()}
      testID={testID}
      title={title ?? preset.title}
      visible={visible}
    />
  );
}

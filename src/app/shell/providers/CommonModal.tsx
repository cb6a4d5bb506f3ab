import { useCallback, useRef, useState } from 'react';

import { afterInteractions } from '@core/device';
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

const endsSession = (config: CommonModalConfig | undefined) =>
  config !== undefined && isCommonModalPresetConfig(config) && config.preset === 'sessionExpired';

/** The one popup that any part of the app can raise through the event bus. */
export function CommonModal() {
  const { content } = useTavrinContext();
  // A hidden popup keeps its configuration, so that it can fade out with its texts.
  const [{ config, visible }, setModal] = useState<{ config: CommonModalConfig; visible: boolean }>({
    config: {},
    visible: false,
  });
  const waiting = useRef<CommonModalConfig>(undefined);

  const show = useCallback((next: CommonModalConfig) => {
    // The request that found the session expired fails too. Its error must not replace the popup that signs out.
    if (endsSession(waiting.current) && !endsSession(next)) return;
    waiting.current = next;
    void afterInteractions().then(() => waiting.current === next && setModal({ config: next, visible: true }));
  }, []);
  const hide = useCallback(() => {
    waiting.current = undefined;
    setModal((modal) => ({ ...modal, visible: false }));
  }, []);
  useEventBus(CommonModalEvent.SHOW, show);
  useEventBus(CommonModalEvent.HIDE, hide);
  useEventBus(AuthEvent.LOGOUT, hide);

  const preset = content.commonModal[isCommonModalPresetConfig(config) ? config.preset : 'error'];
  const { buttons = [{ text: preset.button }], message, onDismiss, testID, title }: CommonModalCustomConfig = config;

  function close(action?: () => void) {
    if (!visible) return;
    if (waiting.current === config) waiting.current = undefined;
    action?.();
    setModal({ config, visible: false });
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

import { useCallback, useState } from 'react';

import { openAppSettings } from '@core/device';
import {
  AuthEvent,
  type CommonModalButton,
  type CommonModalConfig,
  type CommonModalCustomConfig,
  CommonModalEvent,
  isCommonModalPresetConfig,
} from '@core/events';
import { useEventBus } from '@core/hooks';
import { Popup } from '@ui';

import { useTavrinContext } from '../../state';

const presetOf = (config: CommonModalConfig) => (isCommonModalPresetConfig(config) ? config.preset : undefined);

/** What failed for a reason that the popup tells fails once more as a whole, and must not hide the reason. */
const isKept = (shown: CommonModalConfig, next: CommonModalConfig) =>
  presetOf(shown) === 'sessionExpired'
    ? presetOf(next) !== 'sessionExpired'
    : presetOf(shown) === 'noStorage' && presetOf(next) === 'error';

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
      setModal((modal) => (modal.visible && isKept(modal.config, next) ? modal : { config: next, visible: true })),
    [],
  );
  const hide = useCallback(() => setModal((modal) => ({ ...modal, visible: false })), []);
  useEventBus(CommonModalEvent.SHOW, show);
  useEventBus(CommonModalEvent.HIDE, hide);
  useEventBus(AuthEvent.LOGOUT, hide);

  const preset = content.commonModal[presetOf(config) ?? 'error'];
  const ownButtons: CommonModalButton[] = [{ text: preset.button }];
  if ('settingsButton' in preset) ownButtons.push({ onPress: openAppSettings, text: preset.settingsButton });
  const { buttons = ownButtons, message, onDismiss, testID, title }: CommonModalCustomConfig = config;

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

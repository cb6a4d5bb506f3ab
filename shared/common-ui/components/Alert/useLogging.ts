import { type ReactNode, type RefObject, use, useEffect, useEffectEvent } from 'react';
import type { HostInstance } from 'react-native';

import { useAccessibility } from '../../hooks/useAccessibility';
import { ComponentsContext, type LoggedMessage } from '../../theming/ComponentsContext';

const LOG_DELAY = 100;

interface LoggingOptions extends Omit<LoggedMessage, 'message'> {
  body?: ReactNode;
  bodyNodeRef?: RefObject<HostInstance | null>;
  isLogEnabled?: boolean;
}

/** Tells the host what an alert said to the member. */
export function useLogging({ body, bodyNodeRef, componentName, isLogEnabled = true, level, title }: LoggingOptions) {
  const { log } = use(ComponentsContext);
  const { getAccessibilityLabel } = useAccessibility();
  // An element is a new object on every render, so only a change of plain text counts as a new message.
  const text = typeof body === 'string' || typeof body === 'number' ? String(body) : undefined;
  const readBody = useEffectEvent(async () => bodyNodeRef && getAccessibilityLabel(bodyNodeRef));

  useEffect(() => {
    if (!isLogEnabled || !log) return;
    // Not cancelled: a message that was shown only briefly was still shown.
    setTimeout(async () => {
      const message = text ?? (await readBody()) ?? 'NA';
      log({ componentName, level, message, title });
    }, LOG_DELAY);
  }, [componentName, isLogEnabled, level, log, text, title]);
}

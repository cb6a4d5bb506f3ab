import { useEffect, useEffectEvent, useRef } from 'react';

import { element, showDialog } from '../browser/dialog';
import { system } from '../system';
import type { DateTimePickerProps } from './types';

function toLocalIso(date: Date): string {
  return new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 16);
}

function createInput({ mode, value, minimumDate, maximumDate, testID, ...props }: DateTimePickerProps) {
  const [day = '', time = ''] = toLocalIso(value).split('T');
  const limit = (date?: Date) => (date && mode === 'date' ? toLocalIso(date).slice(0, 10) : '');
  const input = element('input', {
    type: mode,
    value: mode === 'date' ? day : time,
    min: limit(minimumDate),
    max: limit(maximumDate),
    required: true,
    ariaLabel: props['aria-label'] ?? (mode === 'date' ? 'Date' : 'Time'),
  });
  if (testID) input.dataset.testid = testID;
  input.style.cssText = 'min-height:44px;padding:0 12px;border:1px solid #79747e;border-radius:8px;font:16px system-ui';

  const read = () => {
    if (!input.validity.valid) return undefined;
    return new Date(mode === 'date' ? `${input.value}T${time}` : `${day}T${input.value}`);
  };
  return { input, read };
}

export function DateTimePicker(props: DateTimePickerProps) {
  const host = useRef<HTMLDivElement>(null);
  const latestProps = useEffectEvent(() => props);

  useEffect(() => {
    const { input, read } = createInput(latestProps());
    if (system.isIOS) {
      input.oninput = () => {
        const value = read();
        if (value) latestProps().onChange(value);
      };
      host.current?.append(input);
      return () => input.remove();
    }

    const mounted = new AbortController();
    const { signal } = mounted;
    void showDialog({ title: input.ariaLabel ?? '', field: input, buttons: ['Cancel', 'OK'], signal }).then(
      (pressed) => {
        if (signal.aborted) return;
        const value = pressed === 1 ? read() : undefined;
        if (value) latestProps().onChange(value);
        else latestProps().onDismiss?.();
      },
    );
    return () => mounted.abort();
  }, []);

  return <div ref={host} style={{ display: 'grid' }} />;
}

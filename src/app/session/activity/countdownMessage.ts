import { formatLabel, pluralize } from '@core/format';

type Templates = Record<'messageMinute' | 'messageMinutes' | 'messageSecond' | 'messageSeconds', string>;

export function countdownMessage(secondsLeft: number, labels: Templates): string {
  const minutes = secondsLeft / 60;
  const seconds = secondsLeft % 60;
  const template =
    minutes < 1
      ? pluralize(seconds, labels.messageSecond, labels.messageSeconds)
      : pluralize(minutes, labels.messageMinute, labels.messageMinutes);
  return formatLabel(template, { timeToLogout: `${Math.floor(minutes)}:${String(seconds).padStart(2, '0')}` });
}

import { countdownMessage } from './countdownMessage';

const labels = {
  messageMinute: '${timeToLogout} minute',
  messageMinutes: '${timeToLogout} minutes',
  messageSecond: '${timeToLogout} second',
  messageSeconds: '${timeToLogout} seconds',
};

test.each([
  [120, '2:00 minutes'],
  [61, '1:01 minutes'],
  [60, '1:00 minute'],
  [59, '0:59 seconds'],
  [1, '0:01 second'],
  [0, '0:00 seconds'],
])('%d seconds read as %s', (seconds, message) => expect(countdownMessage(seconds, labels)).toBe(message));

import type { Answer, Call } from './launch';
import { Phone } from './Phone';
import type { OperatingSystem } from './system';

// The phone takes away what Node has on the global object, `process` too.
const { process } = globalThis;
const [, , os = '', bundle = '', sandboxUrl = ''] = process.argv;
const phone = new Phone(os as OperatingSystem, bundle, sandboxUrl);
const send = (answer: Answer) => process.send?.(answer);

process.on('disconnect', () => process.exit());
process.on('message', async ({ args, id, method }: Call) => {
  try {
    send({ id, result: await (phone[method] as (...args: unknown[]) => unknown).apply(phone, args) });
  } catch (error) {
    send({ error: String(error), id });
  }
});
send({ id: 0 });

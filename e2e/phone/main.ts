import type { Answer, Call } from './launch';
import { Phone } from './Phone';

// The phone takes away what Node has on the global object, `process` too.
const { process } = globalThis;
const phone = new Phone(JSON.parse(process.argv[2] ?? ''));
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

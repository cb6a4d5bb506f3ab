import { launchBundle } from '../../phone/launch';
import { follow } from '../../phone/PhoneApp';
import type { OperatingSystem } from '../../phone/system';
import { findMember, stateNamesOf } from '../../support/members';
import type { Walker } from './Walker';

/** Takes the walk in the scripts that a phone runs, as far as its steps need no browser. */
export async function walkOnPhone(system: OperatingSystem, walker: Walker): Promise<void> {
  const { sandbox, walk } = walker;
  if (walk.member && walk.flags) await sandbox.setFlags(walk.member, walk.flags);
  const { phone, stop } = await launchBundle(system, sandbox.url);
  try {
    await phone.start();
    if (walk.member) await phone.logIn(walk.member, stateNamesOf(findMember(walk.member)));
    await follow(walk, phone, sandbox);
  } finally {
    const { expectedError } = walk;
    const findings = await phone.takeFindings();
    // Each names its own stop.
    walker.stop = '';
    walker.report('', ...findings.filter((finding) => !expectedError || !finding.includes(expectedError)));
    stop();
  }
}

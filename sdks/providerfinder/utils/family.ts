/*
 * Splits entries that mix plan and person data into three linked records: plans by key, plan keys
 * by member, and people by member id. A single pass fills all three, with the plan key joining the
 * first two and the member id leading from a plan's members to the people.
 */
import type { BootstrapContract } from '../services/types';
import type { FinderMember, PlanRecord, ProviderFinderState } from '../state';

export type Family = Pick<ProviderFinderState, 'contracts' | 'contractsByMember' | 'members'>;

/** The same contract is another plan once its status or its kinds of coverage differ. */
export function getPlanKey({ contractUid, coverages, statusCode }: BootstrapContract): string {
  // Sorting a copy leaves the entry untouched and makes the key independent of order: VISION,
  // DENTAL and DENTAL, VISION both end in DENTAL-VISION. Only the first coverage is read.
  const types = [...(coverages[0]?.coverageTypes ?? [])].sort((a, b) => a.localeCompare(b));
  return `${contractUid}-${statusCode}-${types.join('-')}`;
}

function toPlan(entry: BootstrapContract): PlanRecord {
  // Takes the personal fields out so that the rest can be spread into the plan. Members start
  // empty because groupFamily adds them, the first one included.
  const { addresses, brand, dateOfBirth, firstName, gender, hcId, lastName, mbrUid, relationship, ...plan } = entry;
  return { ...plan, brand: brand.code, contractStatus: entry.statusCode, members: [] };
}

const toMember = (entry: BootstrapContract): FinderMember => ({
  addresses: entry.addresses,
  dateOfBirth: entry.dateOfBirth,
  firstName: entry.firstName,
  fullName: `${entry.firstName} ${entry.lastName}`,
  gender: entry.gender,
  hcid: entry.hcId,
  lastName: entry.lastName,
  primaryId: entry.mbrUid,
  relationship: entry.relationship,
});

/** Sorts entries, one for each member on each contract, into plans and people. */
export function groupFamily(entries: readonly BootstrapContract[]): Family {
  const family: Family = { contracts: {}, contractsByMember: {}, members: {} };
  for (const entry of entries) {
    const { mbrContractIndex, mbrUid, relationship } = entry;
    const key = getPlanKey(entry);
    // The first entry with a key supplies the plan's data, and later ones only add their member to
    // it.
    const plan = (family.contracts[key] ??= toPlan(entry));
    if (!plan.members.some((member) => member.mbrUid === mbrUid)) {
      plan.members.push({ mbrContractIndex, mbrUid, relationship });
    }
    (family.contractsByMember[mbrUid] ??= []).push(key);
    // Here the last entry wins: someone on several plans keeps the personal details of the latest
    // one.
    family.members[mbrUid] = toMember(entry);
  }
  return family;
}

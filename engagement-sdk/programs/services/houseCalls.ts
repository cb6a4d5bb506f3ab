/*
 * Fits the editors' texts on house calls to one member, using the vendor name, incentive status
 * and reward among the program's indicators. The editors write variants as separate sections, and
 * transformHCP merges or drops them so that one version of each remains. transformHCPDescription
 * makes the same choice for the short description. A reward counts only when both its status and
 * its value are set.
 */
import type { ProgramCmsEntry, ProgramDetailSection } from '../../documents/types/programs';
import type { ProgramRecord } from '../data/types';

const REWARD = '{INCENTIVE_REWARD_PLACEHOLDER}';
const VENDOR = '{VENDOR_NAME_PLACEHOLDER}';

/**
 * The value goes in through a function because replace reads "$$" or "$&" in a plain string as a
 * pattern. Only the first placeholder in the text is filled.
 */
const fill = (text: string | undefined, placeholder: string, value: string) =>
  (text ?? '').replace(placeholder, () => value);

/** The page of the house calls, with the vendor's name and what the member earns. Its editors write each variant down. */
export function transformHCP(
  { indicators = {} }: Pick<ProgramRecord, 'indicators'>,
  details: ProgramDetailSection[],
): ProgramDetailSection[] {
  const find = (...titles: string[]) => details.find(({ title = '' }) => titles.includes(title));
  const what = find('What it is', 'En qué consiste');
  const cost = find('Cost', 'Costo');
  const costWithReward = find('Cost2');
  const disclaimer = find('Disclaimer');
  const plainDisclaimer = find('Disclaimer2');
  // Without these three sections there is nothing to build on, so the details go back untouched.
  if (!what || !cost || !costWithReward) return details;

  const { incentiveReward, incentiveStatus, vendorName } = indicators;
  const hasReward = Boolean(incentiveStatus && incentiveReward);
  // Sections are compared by identity, which works because find returns the very objects that the
  // list holds. Each change is a copy, so the editors' content keeps its placeholders for the next
  // call.
  const rewrite = (section: ProgramDetailSection): ProgramDetailSection => {
    if (section === what && vendorName) return { ...what, description: fill(what.description, VENDOR, vendorName) };
    if (section === cost && hasReward) {
      const reward = fill(costWithReward.description, REWARD, incentiveReward ?? '');
      return { ...cost, description: `${cost.description ?? ''} ${reward}` };
    }
    if (section !== disclaimer) return section;
    const { description } = (!hasReward && plainDisclaimer) || disclaimer;
    return { ...disclaimer, description, title: '' };
  };
  // The two variants leave the list here, as their text has a place only inside the sections they
  // stand in for.
  return details.filter((section) => section !== costWithReward && section !== plainDisclaimer).map(rewrite);
}

export function transformHCPDescription(
  { indicators = {} }: Pick<ProgramRecord, 'indicators'>,
  { description, dynamicDescription }: ProgramCmsEntry,
): string | undefined {
  const { incentiveReward, incentiveStatus } = indicators;
  return dynamicDescription && incentiveStatus && incentiveReward
    ? fill(dynamicDescription, REWARD, incentiveReward)
    : description;
}

import { capitalizeOnly } from '@core/format';
import { Benefits } from '@core/models';

import type { NlpBenefitSummary } from '../../contract';

/** Only white space starts a new word: "(X-RAY)" gives "(X-ray)". */
const displayDescInTitleCase = (text: string) => text.replace(/[\p{L}\d_]\S*/gu, capitalizeOnly);

/** Older plans name their benefits in capitals. A single word in capitals is taken for an abbreviation. */
export const displayName = (name: string) =>
  /\s/.test(name) && !/\p{Ll}/u.test(name) ? displayDescInTitleCase(name) : name;

/** Drops the punctuation: "COSMETIC-SURGERY" gives "Cosmetic Surgery". */
export function startCase(text: string): string {
  const plain = text.replace(/['’]/g, '');
  const isCompound = /[^\p{L}\d ]|\p{Ll}\p{Lu}|\p{Lu}\p{Ll}/u.test(plain);
  const spaced = isCompound ? plain.replace(/\p{Ll}(?=\p{Lu})|\p{L}(?=\d)|\d(?=\p{L})/gu, '$& ') : plain;
  return (spaced.match(/[\p{L}\d]+/gu) ?? []).map(capitalizeOnly).join(' ');
}

const NOT_COVERED: string = Benefits.CostShareValues.NOT_COVERED;

export const isNotCoveredInNetwork = ({ costShares, networkCode }: NlpBenefitSummary['network']) =>
  Benefits.inNetworkCodes.has(networkCode.code) && costShares.every(({ value }) => value === NOT_COVERED);

/** The status of a search result: its network, unless even in the network nothing is covered. */
export function getDescriptionLabel(
  { network }: Pick<NlpBenefitSummary, 'network'>,
  content: { benefitNlpSearch: { notCovered: string } },
): string {
  return isNotCoveredInNetwork(network) ? content.benefitNlpSearch.notCovered : network.networkCode.description;
}

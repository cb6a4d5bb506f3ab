/*
 * Turns a benefit's details and the chosen network into rows of label, tooltip and value for the
 * details screen, leaving out rows without a value. The network may be undefined; its rows then
 * drop out, except prior authorization, which falls back to the unknown text.
 */
import { Benefits } from '@core/models';

import type { BenefitsContent } from '../../content';
import type { NlpBenefitDetails, NlpDetailsNetwork } from '../../contract';

type Content = BenefitsContent['benefitNlpSearchDetails'];

const SERVICE_DEDUCTIBLE: string = Benefits.BenefitCode.SERVICE_DEDUCTIBLE;

/**
 * Whitespace and case are ignored on the name's side only: "Service Deductible" is compared as
 * "servicedeductible", so the enum's value must itself be lower case and without spaces to match.
 */
export const isServiceDeductible = ({ name }: { name: string }) =>
  name.replace(/\s/g, '').toLowerCase() === SERVICE_DEDUCTIBLE;

function getPriorAuthorizationText(
  isRequired: boolean | undefined,
  { priorAuthorizationValues: texts }: Content,
): string {
  // Tested before the truth check, so that an unknown requirement does not read as "not required".
  if (isRequired === undefined) return texts.unknown;
  return isRequired ? texts.required : texts.notRequired;
}

export function getServiceDetails(
  details: NlpBenefitDetails,
  network: NlpDetailsNetwork | undefined,
  content: Content,
) {
  const explained = (key: keyof Content['tooltipDescription'], value?: string) => ({
    label: content[key],
    tooltip: content.tooltipDescription[key],
    value,
  });
  // The filter drops empty strings as well as undefined: an empty location list joins to '' and
  // gets no row.
  return [
    { label: content.category, tooltip: undefined, value: details.category },
    explained('deductibleApplies', network?.deductibleDescription),
    explained('serviceDeductible', network?.costShares.find(isServiceDeductible)?.value),
    explained('serviceType', details.serviceType),
    explained('priorAuthorization', getPriorAuthorizationText(network?.isPriorAuthorizationRequired, content)),
    explained('serviceLocation', network?.serviceLocations?.join(', ')),
  ].filter(({ value }) => value);
}

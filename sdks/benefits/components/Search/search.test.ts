/*
 * Checks which filters are built from a set of summaries and what they let through, then which
 * rows the service details show.
 */
import { applyModifiers } from '@core/utils';

import { defaultContent } from '../../content';
import type { NlpBenefitSummary } from '../../contract';
import { getServiceDetails } from '../../screens/BenefitsNlpDetails/serviceDetails';
import { createFilters } from './filters';

const content = defaultContent.EN;

/**
 * The code doubles as description, so the network labels expected below are codes.
 */
const summary = (code: string, serviceLocations?: string[]): NlpBenefitSummary => ({
  benefit: { benefitSysId: '1', name: 'Therapy' },
  network: { costShares: [], networkCode: { code, description: code }, serviceLocations },
  sortOrder: 0,
});

test('places are sorted and unselected; networks keep their order, and all but out-of-network start selected', () => {
  // 'clinic' and 'Clinic' must both survive, while the repeated 'OON' must give one choice.
  const summaries = [summary('OON', ['clinic', 'ER']), summary('INN', ['Clinic', 'ER']), summary('OON')];
  const groups = createFilters({ content }, summaries);
  expect(groups.map(({ modifiers }) => modifiers.map(({ isSelected, label }) => [label, isSelected]))).toEqual([
    [
      ['Clinic', false],
      ['ER', false],
      ['clinic', false],
    ],
    [
      ['OON', false],
      ['INN', true],
    ],
  ]);
  // Only 'INN' starts selected, so the second summary alone remains; the places, with none
  // selected, narrow nothing.
  expect(applyModifiers(summaries, groups)).toEqual([summaries[1]]);
});

test('service details leave out what is missing and take the first service deductible', () => {
  // The names differ in case and spacing, yet both count as the service deductible, and '$50' wins
  // by coming first.
  const costShares = [
    { name: ' Service  DEDUCTIBLE', value: '$50' },
    { name: 'Service Deductible', value: '$75' },
  ];
  const network = { ...summary('INN', ['Office', 'Home']).network, costShares };
  const rows = getServiceDetails({ name: 'Therapy', networks: [network] }, network, content.benefitNlpSearchDetails);
  expect(rows.map(({ value }) => value)).toEqual(['$50', 'May be required', 'Office, Home']);
});

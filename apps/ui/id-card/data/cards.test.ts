/*
 * Checks how a selection of cards becomes a set of allowed actions, and how the list for one
 * status drops repeats. Each table row goes through analyzeCardTypes and then
 * calculateButtonEnabledStates. The resulting flags are turned into letters and compared as one
 * string, so a flag that is wrongly on fails a row just as one that is wrongly off.
 */
import {
  type HealthIdentificationCard,
  HealthIdentificationCardStatus,
  IdCardIdentifierType,
  IdCardType,
} from '@models/lib/idcard';

import { analyzeCardTypes, calculateButtonEnabledStates, filterPatientsByStatus } from './cards';

const card = (change: Partial<HealthIdentificationCard>): HealthIdentificationCard => ({
  cardType: IdCardType.NORMAL,
  identifier: { type: IdCardIdentifierType.IdCardId, value: '1' },
  status: HealthIdentificationCardStatus.Active,
  ...change,
});
const printed = card({ frontImageUri: 'data:' });
const transient = card({ cardType: IdCardType.TRANSIENT });

// On a web page, unless the row says otherwise. The letters: print and download, email, fax, mail, save on the phone.
test.each([
  ['a printed card', [printed], {}, 'PEFM'],
  ['a printed card on a phone', [printed], { isWeb: false }, 'EFMS'],
  ['both kinds, not to be shared', [printed, transient], { hasShareTransientFeature: false }, ''],
  ['both kinds', [printed, transient], {}, 'PEF'],
  ['a card drawn from its data', [transient], {}, 'PEF'],
  ['a card drawn from its data, not to be shared', [transient], { hasShareTransientFeature: false }, ''],
  ['a card whose pictures are missing', [card({ backImageUri: 'data:', frontImageUri: '' })], {}, 'P'],
  ['nothing', [], {}, ''],
])('%s allows what it should', (_name, cards, change, expected) => {
  // The row's change is spread last so that it overrides these defaults. With both kinds of card,
  // hasNormalCards and hasTransientCards are both true, so mail drops out while print, email and
  // fax stay: PEF.
  const states = calculateButtonEnabledStates({
    cardAnalysis: analyzeCardTypes(cards),
    hasDownloadColdStateFeature: true,
    hasFaxFeature: true,
    hasShareTransientFeature: true,
    isWeb: true,
    ...change,
  });
  // The letter P is built from printEnabled alone, so this line is what covers downloadEnabled.
  expect(states.downloadEnabled).toBe(states.printEnabled);
  const { downloadColdStateEnabled, emailEnabled, faxEnabled, mailToMeEnabled, printEnabled } = states;
  const allowed = [
    printEnabled && 'P',
    emailEnabled && 'E',
    faxEnabled && 'F',
    mailToMeEnabled && 'M',
    downloadColdStateEnabled && 'S',
  ];
  expect(allowed.filter(Boolean).join('')).toBe(expected);
});

test('a card that is listed twice counts once', () => {
  const patient = {
    healthIdentificationCard: [printed, printed],
    identifier: [],
    name: { family: 'Reyes', given: [] },
  };
  const [shown] = filterPatientsByStatus([patient], HealthIdentificationCardStatus.Active);
  expect(shown?.healthIdentificationCard).toEqual([printed]);
});

/*
 * Tests for both card services and the e-mail address schema, run against canned answers.
 * buildService returns the service along with the calls it made, so the tests can check how often
 * an endpoint was asked and with what body. Several cases guard the cache in getIdCards by calling
 * it repeatedly on one service.
 */
import { IdCard } from '@core/models';
import { buildService, type CannedAnswers, httpError } from '@testing/service';

import { IDCardFeatures as Flag } from '../contract';
import { mockTransientRecord as record } from '../mocks';
import { emailValidationSchema } from '../utils/emailValidationSchema';
import { buildTransientIdCard } from './adapters/transientCards';
import { CommercialIDCardService } from './CommercialIDCardService';
import { ListIdCardsError } from './ListIdCardsError';
import { TolvaIDCardService } from './TolvaIDCardService';
import type { TransientRecord } from './wire';

const holder = { firstName: 'Maria', lastName: 'Alvarez', mbrUid: 'c1001' };
/**
 * Each text serves as card id and as file, so the expected bodies show which file went where and
 * in what order.
 */
const files = (...texts: string[]) => ({
  transientIdCards: texts.map((each) => ({ cardId: each, files: each, mbrUid: 'c1001' })),
});

/**
 * The active card in the state is transient, which is what makes the e-mail and fax test fetch
 * PDFs. The answers of a test are spread last and replace the defaults.
 */
function commercial(features: Flag[], answers: CannedAnswers = {}) {
  const memberIdCards = { c1001: { ...holder, idCards: [buildTransientIdCard(record)] } };
  return buildService(CommercialIDCardService, {
    answers: { GET_TRANSIENT_ID_CARDS: files('a', 'b'), GET_VIEWABLE_MEMBERS: {}, ...answers },
    features,
    state: { activeIdCardIndex: 0, memberIdCards, selectedMemberId: 'c1001' },
  });
}

test('an answer without card data fails, and is not kept as a blank card', async () => {
  // The first answer is empty and the later ones are complete, so the second getIdCards succeeds
  // only if the first failure was not cached.
  const cardData = jest.fn().mockResolvedValueOnce({}).mockResolvedValue(record);
  const { service } = commercial([], {
    GET_ID_CARD_DATA: cardData,
    GET_ID_CARD_IMAGES: httpError(404),
    LIST_ID_CARDS: { contracts: [{ member: [{ ...holder, idCards: [{ idCardUid: 'new' }] }] }] },
  });
  await expect(service.getIdCards()).rejects.toThrow('no card data');
  expect((await service.getIdCards()).c1001?.idCards).toMatchObject([{ id: 'new', type: IdCard.CardType.TRANSIENT }]);
});

// The last column is the expected number of picture requests. Two records of one member give 1
// with the flag on, and 0 as soon as the flag is off or the second record falls under the
// arrangement.
test.each<[string, Flag[], TransientRecord, number]>([
  ['once for each member', [Flag.IDCARD_V2_EXPERIENCE], record, 1],
  ['not without the flag', [], record, 0],
  ['not beside a JAA card', [Flag.IDCARD_V2_EXPERIENCE], { ...record, isTransientCardAndJaaMember: true }, 0],
  [
    'not beside a suppressed one',
    [Flag.IDCARD_V2_EXPERIENCE],
    { ...record, jaaSuppressIndicator: IdCard.JAASuppressIndicator.YES },
    0,
  ],
])('pictures of transient cards are fetched %s', async (_, features, second, requests) => {
  // The back comes as bare base64 and the front already as a data URL; both must end up with
  // exactly one prefix.
  const { calls, service } = commercial(features, {
    GET_ID_CARD_IMAGES: { back: 'back', front: 'data:image/png;base64,face' },
    LIST_ID_CARDS: {
      contracts: [{ member: [{ ...holder, idCards: [{ idCardUid: 'real' }], transientCards: [record, second] }] }],
    },
  });
  const [active, ...transient] = (await service.getIdCards()).c1001?.idCards ?? [];

  expect(calls.filter(({ key }) => key === 'GET_TRANSIENT_ID_CARDS')).toHaveLength(requests);
  expect(active).toMatchObject({
    back: 'data:image/png;base64,back',
    front: 'data:image/png;base64,face',
    id: 'real',
  });
  // Two transient cards are expected either way. Those made from pictures have no coverage types,
  // while those kept as text do, which tells the two paths apart.
  expect(transient.map((card) => card.transientData?.coverageTypes)).toEqual(
    Array(2).fill(requests ? undefined : ['Medical', 'Dental']),
  );
});

// Both fields are needed for the conversion: code and isActive, the latter even when it is false.
test('a refusal that names the coverage becomes a ListIdCardsError', async () => {
  const { service } = commercial([], { LIST_ID_CARDS: httpError(404, { code: 'ENDED', isActive: false }) });
  await expect(service.getIdCards()).rejects.toBeInstanceOf(ListIdCardsError);
});

test('a transient card is sent as one request for each PDF', async () => {
  const { calls, service } = commercial([Flag.TRANSIENT_IDCARD_FAX_EMAIL], {
    EMAIL_ID_CARD_V2: {},
    FAX_ID_CARD_V2: {},
  });
  await service.emailIdCards({ emailAddress: ['a@example.com'], idCardUid: '' });
  // The last call is the one to check, because the PDFs are fetched before the message is sent.
  expect(calls.at(-1)?.body).toEqual({
    emailIdCardRequests: ['a', 'b'].map((pdfBase64) => ({
      emailAddresses: ['a@example.com'],
      mcid: 'c1001',
      name: 'Maria Alvarez',
      pdfBase64,
      subject: '',
    })),
  });

  // Here mcid sits with each recipient, whereas the e-mail body has it on the request.
  await service.faxIdCards({ idCardUid: '', recipient: [{ faxNumber: '9165550199', recipientNumber: 'Dr. Osei' }] });
  const recipients = [{ faxNbr: '9165550199', mcid: 'c1001', recipientNm: 'Dr. Osei' }];
  expect(calls.at(-1)?.body).toEqual({ faxIdCardRequests: ['a', 'b'].map((pdfBase64) => ({ pdfBase64, recipients })) });
});

// The suffix 6789 is expected twice: within zipCd after a hyphen, and by itself in zipCdExt.
test('a ZIP suffix is mailed both joined and alone', async () => {
  const { calls, service } = commercial([], { MAIL_ID_CARD: {} });
  await service.mailIdCard({ address: { type: 'HOME', zipCode: '12345', zipCodeSuffix: '6789' }, idCardUid: 'real' });
  expect(calls[0]?.body).toMatchObject({ address: [{ zipCd: '12345-6789', zipCdExt: '6789' }], idCardUid: ['real'] });
});

test('the Tolva line falls back to a transient medical card', async () => {
  const answers = { GET_ID_CARDS: { transientData: { hcId: 'TLV1', rxInfo: { bin: '020471' } } } };
  const { calls, service } = buildService(TolvaIDCardService, { answers, features: [Flag.TRANSIENT_ID_CARD] });
  // With no pictures in the answer the face is an empty string, and the presence of transientData
  // sets the type.
  expect((await service.getIdCards())['member-1']?.idCards).toMatchObject([
    {
      front: '',
      transientData: { coverageTypes: ['MEDICAL'], identificationNumber: 'TLV1', rxBin: '020471' },
      type: 'TRANSIENT',
    },
  ]);
  expect(calls[0]?.params).toEqual({ transientIdCardFallback: 'true' });
});

// Three visits make two requests: the empty first answer clears the cache, the second holds faces
// and is kept, and the third visit is served from the cache.
test('an answer without a card is asked for again, and one with a card is kept', async () => {
  const GET_ID_CARDS = jest.fn().mockResolvedValueOnce({}).mockResolvedValue({ back: 'AA==', front: 'AA==' });
  const { service } = buildService(TolvaIDCardService, { answers: { GET_ID_CARDS } });
  for (let visit = 0; visit < 3; visit++) await service.getIdCards();
  expect(GET_ID_CARDS).toHaveBeenCalledTimes(2);
});

// A doubled comma between addresses passes, while a trailing one counts as a missing address.
// Undefined means that parsing succeeded and there is no issue to read.
test.each([
  ['a@example.com,, b@example.com', undefined],
  ['a@example.com,', 'missing'],
  ['', 'missing'],
  ['a@example', 'invalid'],
  ['a@x.com,b@x.com,c@x.com,d@x.com', 'too many'],
])('the addresses "%s" fail with %s', (email, message) => {
  expect(emailValidationSchema('invalid', 'too many', 'missing').safeParse({ email }).error?.issues[0]?.message).toBe(
    message,
  );
});

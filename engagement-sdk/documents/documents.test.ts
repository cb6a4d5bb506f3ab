/*
 * Checks when DocumentService asks the server again and when it answers from what it kept, using
 * two rows of the real table with a fake fetch. The member is switched through the mocked
 * getServiceParams, because the service looks up the member there at each read and not in its
 * scope.
 */
import { defaultServiceParams, getServiceParams } from '../core/serviceParams';
import { documentServices } from './services';

jest.mock('../core/serviceParams');

const fetchApi = jest.fn();
const asked = () => fetchApi.mock.calls.map(([url]) => url);
const signIn = (mbrUid: string) => jest.mocked(getServiceParams).mockReturnValue({ ...defaultServiceParams, mbrUid });

test('a document is read once for each member, and again after a failed read or an incomplete one', async () => {
  const serviceParams = { ...defaultServiceParams, contentPath: 'https://content.example' };
  const service = documentServices.questionnaireContentService({ fetchApi, language: 'ES', serviceParams });
  const refusal = { ok: false, status: 500 };
  // The first request is refused. Later ones answer with their own url, which passes because this
  // row names no marks.
  fetchApi.mockResolvedValueOnce(refusal).mockImplementation(async (url) => ({ ok: true, json: async () => url }));

  signIn('maria');
  await expect(service.getContent('CLINICAL_QUESTIONNAIRE')).rejects.toBe(refusal);
  await service.getContent('CLINICAL_QUESTIONNAIRE');
  // Answered from the kept read, so the count below stays at two: the refusal and one success.
  await expect(service.getContent('CLINICAL_QUESTIONNAIRE')).resolves.toBe(asked()[0]);
  expect(asked()).toEqual(Array(2).fill('https://content.example/CLINICAL_QUESTIONNAIRE'));
  expect(fetchApi.mock.lastCall[1].headers).toEqual({ 'Accept-Language': 'ES' });

  signIn('walter');
  await service.getContent('CLINICAL_QUESTIONNAIRE');
  // Another member has nothing kept yet.
  expect(asked()).toHaveLength(3);

  service.forget();
  await service.getContent('CLINICAL_QUESTIONNAIRE');
  expect(asked()).toHaveLength(4);
});

test('an answer of another kind is a failure, and is not kept', async () => {
  const service = documentServices.selfReportingContentService({
    fetchApi,
    language: 'EN',
    serviceParams: defaultServiceParams,
  });
  fetchApi.mockResolvedValueOnce({ json: async () => ({ unexpected: true }), ok: true });
  signIn('ruth');
  await expect(service.getContent()).rejects.toThrow('not the document ENGAGE_SELF_REPORTING_V1');
  // This answer is reached only because the failed one was dropped. Otherwise the second read
  // would reject as well.
  fetchApi.mockResolvedValueOnce({ json: async () => ({ activities: [] }), ok: true });
  await expect(service.getContent()).resolves.toEqual({ activities: [] });
});

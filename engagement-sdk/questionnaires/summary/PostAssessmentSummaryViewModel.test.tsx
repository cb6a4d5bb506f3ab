import { getEngagement } from '../../core/Engagement';
import { defaultServiceParams } from '../../core/serviceParams';
import type { EngagementConfig } from '../../core/types';
import { EngagementSDK } from '../../EngagementSDK';
import { PostAssessmentSummaryViewModel } from './PostAssessmentSummaryViewModel';

test('recommendations that come late do not land in the summary of another questionnaire', async () => {
  const answerFor = (id: string) => ({ respCd: '000', signals: { assessments: [{ content: id, id }] } });
  const late = Promise.withResolvers();
  const getRecommendations = jest.fn((_mbrUid: string, id: string) => (id === 'a' ? late.promise : answerFor(id)));
  EngagementSDK.initialize({
    contextLink: {},
    features: new Set(),
    language: 'EN',
    navigation: {},
    serviceOverrides: { recommendationsContentService: { getRecommendations } },
    serviceParams: defaultServiceParams,
    viewModelOverrides: {},
  } as unknown as EngagementConfig);
  const viewModel = new PostAssessmentSummaryViewModel(getEngagement());
  const first = viewModel.loadRecommendations('a');
  viewModel.reset();
  await viewModel.loadRecommendations('b');
  late.resolve(answerFor('a'));
  await first;
  expect(viewModel.state.assessments.data).toEqual([{ content: 'b', id: 'b' }]);
  expect(viewModel.state.recommendations.data).toEqual(answerFor('b'));
});

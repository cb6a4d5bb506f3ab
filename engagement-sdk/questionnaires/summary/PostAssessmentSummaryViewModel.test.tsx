/*
 * Checks how the summary's view model treats answers of the recommendations service: late ones,
 * ones that ask for a retake, and groups without ids. Each test replaces the service in a newly
 * initialized SDK before it creates the view model, since that takes the engagement from there.
 */
import { Engagement } from '@core/models';
import { engagementConfig } from '@testing/engagement';

import { getEngagement } from '../../core/Engagement';
import { EngagementSDK } from '../../EngagementSDK';
import { PostAssessmentSummaryViewModel } from './PostAssessmentSummaryViewModel';

test('recommendations that come late do not land in the summary of another questionnaire', async () => {
  // The entries carry no assets, so no topic ids result and the mock needs no method for topics.
  const answerFor = (id: string) => ({ respCd: '000', signals: { assessments: [{ content: id, id }] } });
  // Keeps the request for 'a' open until 'b' has been answered, which turns the order of the
  // answers round.
  const late = Promise.withResolvers();
  const getRecommendations = jest
    .fn()
    .mockImplementation((_mbrUid: string, id: string) => (id === 'a' ? late.promise : answerFor(id)));
  EngagementSDK.initialize(
    engagementConfig({ serviceOverrides: { recommendationsContentService: { getRecommendations } } }),
  );
  const viewModel = new PostAssessmentSummaryViewModel(getEngagement());
  const first = viewModel.loadRecommendations('a');
  viewModel.reset();
  await viewModel.loadRecommendations('b');
  late.resolve(answerFor('a'));
  // Waits until the first call has dealt with its late answer. Without this the checks could pass
  // before it had any chance to overwrite 'b'.
  await first;
  expect(viewModel.state.assessments.data).toEqual([{ content: 'b', id: 'b' }]);
  expect(viewModel.state.recommendations.data).toEqual(answerFor('b'));
});

// The first case shows that a retake code outweighs a list that came with it, the second that such
// an answer may lack signals without counting as failed.
test.each([
  ['recommends nothing beside it', { assessments: [{ content: 'a', id: 'a' }] }],
  ['needs nothing beside it', undefined],
])('an answer that asks for a retake %s', async (_case, signals) => {
  const getRecommendations = async () => ({ respCd: Engagement.RETAKE_CODES[0] ?? '', signals });
  EngagementSDK.initialize(
    engagementConfig({ serviceOverrides: { recommendationsContentService: { getRecommendations } } }),
  );
  const viewModel = new PostAssessmentSummaryViewModel(getEngagement());
  await viewModel.loadRecommendations('a');
  expect(viewModel.state.assessments).toEqual({ data: [], retakeAssessment: true });
});

// One id in one group is enough to keep 'a', though its other groups are empty. The only group of
// 'b' has no list, so 'b' is left out.
test('a group that names nothing recommends nothing, and the others stay', async () => {
  const assets = { action_plans: { recommendations: [{ id: 'plan' }] }, products: {}, topics: {} };
  const assessments = [
    { assets, content: 'a', id: 'a' },
    { assets: { topics: {} }, content: 'b', id: 'b' },
  ];
  const getRecommendations = async () => ({ respCd: '000', signals: { assessments } });
  EngagementSDK.initialize(
    engagementConfig({ serviceOverrides: { recommendationsContentService: { getRecommendations } } }),
  );
  const viewModel = new PostAssessmentSummaryViewModel(getEngagement());
  await viewModel.loadRecommendations('a');
  expect(viewModel.getAssessments()).toEqual([assessments[0]]);
});

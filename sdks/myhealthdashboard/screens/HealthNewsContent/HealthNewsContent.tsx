/*
 * Chooses the page for a piece of content by the type in the route's params. Each kind has a
 * component of its own, because hooks may not be called conditionally and each kind loads from
 * another service method. The loaded item then goes to `RecipePage` or `ArticlePage`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { Engagement } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import type { MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { HealthNewsContentParams } from '../../services/news/types';
import { ArticlePage } from './ArticlePage';
import { RecipePage } from './RecipePage';

function Recipe({ id }: HealthNewsContentParams) {
  const [reader] = useAsyncResource(useMyHealthDashboardContextOnly().engagementContentService.getRecipe, { id });
  return <RecipePage item={reader()} />;
}

function DentalArticle({ id, type }: HealthNewsContentParams) {
  const { engagementContentService } = useMyHealthDashboardContextOnly();
  const [reader] = useAsyncResource(engagementContentService.getDentalHealthArticle, { id, type });
  return <ArticlePage item={reader()} />;
}

/**
 * `healthwise` counts as false when the route leaves it out. The type is not sent here, unlike for
 * a dental article.
 */
function Article({ healthwise = false, id }: HealthNewsContentParams) {
  const { engagementContentService } = useMyHealthDashboardContextOnly();
  const [reader] = useAsyncResource(engagementContentService.getArticle, { healthwise, id });
  return <ArticlePage item={reader()} />;
}

/** An article, a video or a recipe, of either catalogue. */
export function HealthNewsContent() {
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.HEALTH_NEWS_CONTENT>>();
  if (params.type === 'recipe') return <Recipe {...params} />;
  // Recipes have been dealt with above, and any type that is not a dental one falls through to
  // `Article`.
  if (Engagement.dentalHealthNewsContentTypes.includes(params.type)) return <DentalArticle {...params} />;
  return <Article {...params} />;
}

/*
 * Builds the questionnaire services from the scope they are given; the recommendations service
 * takes only its params and fetch function, together with a new transformer.
 */
import type { ServiceScope } from '../core/types';
import { AssessmentsService } from './AssessmentsService';
import { RecommendationsService } from './summary/RecommendationsService';
import { RecommendationTransformer } from './summary/RecommendationTransformer';

export const questionnaireServices = {
  assessmentsService: (scope: ServiceScope) => new AssessmentsService(scope),
  recommendationsContentService: ({ fetchApi, serviceParams }: ServiceScope) =>
    new RecommendationsService(serviceParams, fetchApi, new RecommendationTransformer()),
};

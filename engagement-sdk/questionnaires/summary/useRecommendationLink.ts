/*
 * Gives a function that turns a recommended item into what its card needs: id, picture, name and
 * an action that tracks the tap and then navigates. The kinds keep these in different fields, so
 * the switch on assetType brings them into one shape.
 */
import { capitalizeOnly } from '@core/format';

import { EngagementRoutes } from '../../contract';
import { useEngagementSdk } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { navigateToCardDetail } from '../../healthNews/navigateToCardDetail';
import { fillTag } from '../config/fillTag';
import { useQuestionnaireConfig } from '../config/useQuestionnaireConfig';
import type { RecommendedItem } from './items';

/** The name, the picture's address and the way to a recommended item. */
export function useRecommendationLink(questionnaireId: string) {
  const { config, navigate, track } = useEngagementSdk();
  const [programs] = useViewModel('programsDashboard');
  // A questionnaire without analytics settings leaves both undefined. Its links then open
  // untracked.
  const { action, replacementSubString } =
    useQuestionnaireConfig(questionnaireId)?.recommendationFeature?.analytics ?? {};

  const trackLink = (tag: string | undefined, detail: string) => {
    // Tracking needs both the tag and the part of it to be replaced. If fillTag returns null or
    // undefined, the tag is sent as configured.
    if (tag && replacementSubString)
      track(EngagementRoutes.POST_ASSESSMENT_SUMMARY, fillTag(tag, replacementSubString, detail) ?? tag);
  };

  return (item: RecommendedItem) => {
    switch (item.assetType) {
      case 'action_plans':
        return {
          id: item.id,
          image: config.getImage(item.images.current.url),
          name: item.planName,
          open() {
            trackLink(action?.actionPlanRecommendationLink, item.planName);
            navigate(EngagementRoutes.ACTION_PLAN_SETUP, { params: { actionPlanId: item.id } });
          },
        };
      case 'products':
        return {
          id: item.id,
          image: item.images.small,
          name: item.title,
          open() {
            trackLink(action?.programRecommendationLink, item.title);
            // The programs dashboard's own handler decides where a program leads, so no route is
            // named here.
            programs.onPressProgram(item);
          },
        };
      case 'topics':
        return {
          id: item.topicId,
          image: item.image,
          name: item.title,
          open() {
            // Topics are tracked by content type, whereas plans and programs are tracked by name.
            // A topic without a type isn't tracked but still opens.
            if (item.contentType) trackLink(action?.healthNewsRecommendationLink, capitalizeOnly(item.contentType));
            navigateToCardDetail(navigate, item);
          },
        };
    }
  };
}

/*
 * Works out the navigation header for a questionnaire's screens from the route, its parameters and
 * the current content. It reads the built-in table directly, so a header does not have to wait for
 * a load.
 */
import { getStringProp, isPlainObject } from '@core/utils';

import { EngagementRoutes } from '../../contract';
import type { Engagement } from '../../core/Engagement';
import type { RouteParams } from '../../core/types';
import { DigitalQuestionnaireConfig } from './DigitalQuestionnaireConfig';

interface HeaderOptions {
  isBackButtonHidden?: boolean;
  title?: string;
}

/** The header of a questionnaire's welcome and pages: its name, or that of the category being answered. */
export function QuestionnaireNavHeaderConfig(
  options: HeaderOptions,
  routeParams: RouteParams,
  routeName: EngagementRoutes,
  engagement: Engagement,
): HeaderOptions {
  const entry = DigitalQuestionnaireConfig[getStringProp(routeParams, 'questionnaireId') ?? ''];
  // An unknown or missing questionnaire leaves the caller's options untouched.
  if (!entry) return options;
  const titles: Partial<Record<string, string>> =
    engagement.content.getValue().questionnaire.digitalQuestionnaireContent.navHeaderTitle;
  const title = titles[entry.id];
  if (routeName !== EngagementRoutes.DIGITAL_QUESTIONNAIRE) return { ...options, title };
  const { category } = routeParams;
  // On the question pages the caller's options are not carried over. A category without a name, or
  // with an empty one, falls back to the questionnaire's title.
  return {
    isBackButtonHidden: !entry.navConfig?.showBackButton,
    title: (isPlainObject(category) && getStringProp(category, 'categoryName')) || title,
  };
}

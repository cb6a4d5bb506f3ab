/*
 * Builds the list of news sections for the recommended screen and holds the readers behind them.
 * The fixed sections are there from the start, two of them by feature flag, and the general
 * categories follow once the screen reports them as loaded. Saving new interests just raises a
 * flag, which makes the clean-up drop the cached categories.
 */
import { useEffect, useMemo, useRef, useState } from 'react';

import { Engagement } from '@core/models';
import { readOr, resourceCache, useAsyncResource, useAsyncResourceWhen } from '@core/sdk';

import { MyHealthDashboardFeatures } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { HealthNewsCategory } from '../../services/news/types';

const { TopicCategory, TopicPseudoCategory } = Engagement;

export interface Section {
  /** Suspends and fails on its own, so that one section never holds up another. */
  categoryReader: () => HealthNewsCategory;
  key: string;
}

/**
 * Wraps the read without calling it, so building the list does not read the fixed sections; the
 * row does that later. A read that gives undefined becomes an empty category with the section's
 * key as its id.
 */
const sectionOf = (key: string, read: () => HealthNewsCategory | undefined): Section => ({
  categoryReader: () => read() ?? { id: key, topics: [] },
  key,
});

export function useHealthNewsRecommended() {
  const { engagementContentService, features } = useMyHealthDashboardContext('healthNewsRecommended');
  const { getHealthNewsCareManagerCategory, getHealthNewsCategories, getHealthNewsCategory } = engagementContentService;
  const hasCareManager = features.isEnabled(MyHealthDashboardFeatures.CARE_MANAGER);
  const hasDental = features.isEnabled(MyHealthDashboardFeatures.DENTAL_HEALTH_NEWS);

  // A hook can't be called conditionally, so the flag goes in as an argument, and the section is
  // left out of the list below when it is off.
  const [careManagerReader] = useAsyncResourceWhen(hasCareManager, getHealthNewsCareManagerCategory);
  const [whatsNewReader] = useAsyncResource(getHealthNewsCategory, { id: TopicCategory.NEW });
  const [categoriesReader] = useAsyncResource(getHealthNewsCategories);
  const [dentalReader] = useAsyncResourceWhen(hasDental, getHealthNewsCategory, { id: TopicPseudoCategory.DENTAL });
  // Turning true is what brings the category sections in. It is a dependency of the memo, so the
  // list is rebuilt even if categoriesReader stays the same function.
  const [categoriesLoaded, setCategoriesLoaded] = useState(false);

  const sections = useMemo(
    () => [
      ...(hasCareManager ? [sectionOf('care-manager', careManagerReader)] : []),
      sectionOf('whats-new', whatsNewReader),
      ...(hasDental ? [sectionOf('dental-health', dentalReader)] : []),
      ...(categoriesLoaded
        ? readOr(categoriesReader, { categories: [] }).categories.map((category) =>
            sectionOf(category.id, () => category),
          )
        : []),
    ],
    [careManagerReader, categoriesLoaded, categoriesReader, dentalReader, hasCareManager, hasDental, whatsNewReader],
  );

  // What is on screen stays as it is. The new interests count from the next visit on.
  const hasNewInterests = useRef(false);
  // The clean-up needs a ref: it reads the value at the time it runs, whereas a state value would
  // be the one captured when the effect was set up.
  useEffect(
    () => () => {
      if (hasNewInterests.current) resourceCache(getHealthNewsCategories).clear();
    },
    [getHealthNewsCategories],
  );

  return {
    categoriesReader,
    onCategoriesLoad: () => setCategoriesLoaded(true),
    onInterestsSaved: () => {
      hasNewInterests.current = true;
    },
    sections,
  };
}

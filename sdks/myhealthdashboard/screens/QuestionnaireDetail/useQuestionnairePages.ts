/*
 * Splits the top-level items of a questionnaire into pages, or keeps them on one page with a
 * single open section, and finds the way to any item. The page number lives in the navigation
 * params and the open section in local state, so goToItem changes one or the other when the item
 * lies elsewhere. In that case it does not scroll to the item: a caller has to ask again once the
 * new part has been laid out.
 */
import { useState } from 'react';

import { useAccessibility } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { DashboardQuestionnaireItem, Questionnaire } from '../../services/questionnaires/types';
import { flattenQuestionnaireItems } from '../../utils/questionnaireItems';
import { useScrollToItem } from './useScrollToItem';

/**
 * Searches below the item too, so a nested question leads to the top-level item that contains it.
 */
const holds = (item: DashboardQuestionnaireItem, linkId: string) =>
  flattenQuestionnaireItems([item]).some((each) => each.linkId === linkId);

interface QuestionnairePagesOptions {
  itemsPerPage: number;
  /** From 1. Without one the questionnaire is one page of sections. */
  page?: number;
  questionnaire: Questionnaire;
}

/** Which part of the questionnaire is open, and the way to any item, wherever it is. */
export function useQuestionnairePages({ itemsPerPage, page, questionnaire }: QuestionnairePagesOptions) {
  const { navigation } = useMyHealthDashboardContext('questionnaireDetail');
  const { setAccessibilityFocus } = useAccessibility();
  const [openSection, setOpenSection] = useState(questionnaire.item.find(({ type }) => type === 'group')?.linkId);
  // Pages count from 1: with 5 items per page, page 2 is slice(5, 10).
  const pageItems = (number: number) => questionnaire.item.slice((number - 1) * itemsPerPage, number * itemsPerPage);
  const pages = Array.from({ length: Math.ceil(questionnaire.item.length / itemsPerPage) }, (_, at) =>
    pageItems(at + 1),
  );
  // A page number past the last one gives an empty list.
  const items = page ? (pages[page - 1] ?? []) : questionnaire.item;
  const { onScrollToItem, ...places } = useScrollToItem(items);

  function onPageChange(next: number) {
    navigation.setParams({ page: next });
    places.scrollRef.current?.scrollTo({ animated: false, y: 0 });
  }

  function goToItem(linkId: string) {
    const top = questionnaire.item.findIndex((item) => holds(item, linkId));
    // With 5 items per page, a question inside the top-level item at index 7 is on page floor(7 /
    // 5) + 1 = 2.
    const itsPage = Math.floor(top / itemsPerPage) + 1;
    const itsSection = questionnaire.item[top];
    if (page && itsPage !== page) {
      // What is known of its place is from the last time that page was open.
      places.itemLayouts.delete(linkId);
      onPageChange(itsPage);
    } else if (!page && itsSection?.type === 'group' && itsSection.linkId !== openSection) {
      // Without its layout the item counts as not drawn, so whoever waits for the layout does not
      // stop at the old one.
      places.itemLayouts.delete(linkId);
      setOpenSection(itsSection.linkId);
    } else {
      onScrollToItem(linkId);
      setAccessibilityFocus({ current: places.itemRefs.get(linkId) ?? null });
    }
  }

  return { ...places, goToItem, items, onPageChange, openSection, pages, setOpenSection };
}

export type QuestionnairePages = ReturnType<typeof useQuestionnairePages>;

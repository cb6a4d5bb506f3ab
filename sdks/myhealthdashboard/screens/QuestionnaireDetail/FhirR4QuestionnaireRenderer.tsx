/*
 * Draws a questionnaire in one of two layouts: with a `page`, the items of that page and a footer
 * that steps between pages, and without one, an accordion with a single footer. One form, made
 * here, feeds the header that saves drafts, the progress bar, the questions and the footer. The
 * items write their layouts and views into maps that come from `useQuestionnairePages`, and
 * scrolling to an unanswered question reads the layouts. The providers hand down the questionnaire
 * and the set of shown items, so whatever asks for these must be drawn inside them.
 */
import { View } from 'react-native';

import type { Engagement } from '@core/models';
import { InputScroll, Text, UnsavedChanges, useStep } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { Questionnaire } from '../../services/questionnaires/types';
import { QuestionnaireAccordionLayout } from './QuestionnaireAccordionLayout';
import { QuestionnaireProvider, ShownItemsProvider, useShownItems } from './QuestionnaireContext';
import { QuestionnaireFooter, type QuestionnaireFooterProps } from './QuestionnaireFooter';
import { QuestionnaireHeader } from './QuestionnaireHeader';
import { QuestionnaireItem } from './QuestionnaireItem';
import { QuestionnaireProgress } from './QuestionnaireProgress';
import { UnansweredQuestionsAlert } from './UnansweredQuestionsAlert';
import { useQuestionnaireForm } from './useQuestionnaireForm';
import { type QuestionnairePages, useQuestionnairePages } from './useQuestionnairePages';
import { useScrollToUnanswered } from './useScrollToUnanswered';

interface FhirR4QuestionnaireRendererProps {
  completionStatus: Engagement.QuestionnaireCompletionStatus;
  itemsPerPage: number;
  memberUid: string;
  /** From 1. Without one all items are on one page. */
  page?: number;
  questionnaire: Questionnaire;
}

/**
 * The two press handlers are left out because `PageFooter` works them out from the pages.
 */
interface PageFooterProps extends Omit<QuestionnaireFooterProps, 'onNextPress' | 'onPreviousPress'> {
  page: number;
  pages: QuestionnairePages;
}

/** Passes over the pages on which nothing shows. */
function PageFooter({ page, pages: { onPageChange, pages }, ...props }: PageFooterProps) {
  const shown = useShownItems();
  // Page numbers, from 1, with at least one shown top-level item. If the second of three pages has
  // nothing to show, this is [1, 3], and "next" on page 1 leads to page 3.
  const filled = pages.flatMap((items, index) => (items.some(({ linkId }) => shown.has(linkId)) ? index + 1 : []));
  // Undefined when no later page shows anything. The footer then offers to submit in place of
  // "next", even if `page` is not the last number. An answer that brings up an item on a later
  // page turns the button back into "next".
  const next = filled.find((number) => number > page);
  const previous = filled.findLast((number) => number < page);
  return (
    <QuestionnaireFooter
      {...props}
      onNextPress={next ? () => onPageChange(next) : undefined}
      onPreviousPress={previous ? () => onPageChange(previous) : undefined}
      page={page}
    />
  );
}

export function FhirR4QuestionnaireRenderer({
  completionStatus,
  itemsPerPage,
  memberUid,
  page,
  questionnaire,
}: FhirR4QuestionnaireRendererProps) {
  const { state, styles } = useMyHealthDashboardContext('fhirR4QuestionnaireRenderer');
  const form = useQuestionnaireForm(questionnaire, memberUid);
  const pages = useQuestionnairePages({ itemsPerPage, page, questionnaire });
  const { itemLayouts, itemRefs, scrollRef } = pages;
  // The getter looks for the view when `current` is read, not while drawing, since the refs are
  // filled in after the items mount. It yields the first item of the page that has a view, and
  // passes over hidden ones.
  const pressGuard = useStep(page, {
    get current() {
      return pages.items.map(({ linkId }) => itemRefs.get(linkId)).find(Boolean);
    },
  });
  const { scrollToFirstUnanswered, stopScrolling } = useScrollToUnanswered(
    form.getFirstUnanswered,
    itemLayouts,
    pages.goToItem,
    completionStatus,
  );
  const { control } = form;

  /** What the member presses must stay where it is. */
  function onTouch(): boolean {
    // Stops a scroll that is still under way, so that the press doesn't land on something else.
    // Returning false from the capture handler leaves the touch to the views below; true would
    // take it from the buttons and fields.
    stopScrolling();
    return false;
  }

  // Shared by both layouts, so that an invalid submission and the link in the alert lead to the
  // same place: the first unanswered question.
  const footer = {
    alertElement: (hasNoAnswers: boolean) => (
      <View style={styles.alertContainer}>
        <UnansweredQuestionsAlert
          control={control}
          hasNoAnswers={hasNoAnswers}
          onScrollToFirstUnanswered={() => void scrollToFirstUnanswered()}
        />
      </View>
    ),
    form,
    memberUid,
    onInvalid: () => void scrollToFirstUnanswered(),
  };

  // `ShownItemsProvider` reads the flat items from `QuestionnaireProvider` and therefore has to be
  // inside it. The header text of the questionnaire shows on page 1 and above the accordion, where
  // `page ?? 1` gives 1 as well.
  return (
    <QuestionnaireProvider itemLayouts={itemLayouts} itemRefs={itemRefs} questionnaire={questionnaire}>
      <ShownItemsProvider control={control}>
        <UnsavedChanges save={form.onSaveDraft} when={form.hasUnsavedChanges} />
        <QuestionnaireProgress control={control} />
        <QuestionnaireHeader
          // A representative changes nothing, and would be told so at every attempt.
          autoSaveEnabled={!state.memberContext.emulation}
          onSaveDraft={form.onSaveDraft}
          showDateTime={!page}
          subscribe={form.subscribe}
          unsavedChangesRef={form.unsavedChangesRef}
        />
        <View collapsable={false} onStartShouldSetResponderCapture={onTouch} style={styles.container}>
          <InputScroll ref={scrollRef} styles={{ contentContainer: styles.scrollView }}>
            {questionnaire.header && (page ?? 1) === 1 ? (
              <Text h2 role="heading" style={styles.headerContainer}>
                {questionnaire.header}
              </Text>
            ) : null}
            {page ? (
              <>
                {pages.items.map((item) => (
                  <QuestionnaireItem control={control} item={item} key={item.linkId} />
                ))}
                <PageFooter {...footer} page={page} pages={pages} />
              </>
            ) : (
              <>
                <QuestionnaireAccordionLayout control={control} pages={pages} />
                <QuestionnaireFooter {...footer} hasCancelButton />
              </>
            )}
          </InputScroll>
        </View>
        {pressGuard}
      </ShownItemsProvider>
    </QuestionnaireProvider>
  );
}

/*
 * Shares two things with the parts of a questionnaire: its items, flat and by id along with their
 * places on the screen, and the set of items that the present answers bring up. They are separate
 * contexts because the first stays the same while the member types and the second follows the
 * answers. `ShownItemsProvider` works from the first, so it belongs inside
 * `QuestionnaireProvider`.
 */
import { createContext, type ReactNode, use, useMemo } from 'react';
import { type Control, useWatch } from 'react-hook-form';
import type { HostInstance, LayoutRectangle } from 'react-native';

import type { Questionnaire } from '../../services/questionnaires/types';
import { getShownItems, type ItemIndex } from '../../utils/questionnaireAnswers';
import { type FormValues, toAnswers } from '../../utils/questionnaireForm';
import { type FlatItem, flattenQuestionnaireItems } from '../../utils/questionnaireItems';

/** By `linkId`. The items fill them in as they are laid out. */
export interface ItemPlaces {
  /**
   * Both maps are changed in place, which draws nothing anew. Read them when something happens,
   * such as a press, and not to decide what to draw.
   */
  itemLayouts: Map<string, LayoutRectangle>;
  itemRefs: Map<string, HostInstance>;
}

interface QuestionnaireContextValue extends ItemPlaces {
  /** Every item once, parents first. */
  flatItems: FlatItem[];
  questionnaire: Questionnaire;
  questionnaireItems: ItemIndex;
}

/**
 * Undefined marks a missing provider, which `useQuestionnaireContext` turns into an error.
 */
const QuestionnaireContext = createContext<QuestionnaireContextValue | undefined>(undefined);

/**
 * If two items had the same `linkId`, the later one would win.
 */
export const indexItems = (items: FlatItem[]): ItemIndex =>
  Object.fromEntries(items.map((item) => [item.linkId, item]));

export function QuestionnaireProvider({
  children,
  itemLayouts,
  itemRefs,
  questionnaire,
}: ItemPlaces & { children: ReactNode; questionnaire: Questionnaire }) {
  // Rebuilt when the questionnaire is another object, even one with equal content, so callers
  // should keep its identity between draws.
  const value = useMemo(() => {
    const flatItems = flattenQuestionnaireItems(questionnaire.item);
    return { flatItems, itemLayouts, itemRefs, questionnaire, questionnaireItems: indexItems(flatItems) };
  }, [itemLayouts, itemRefs, questionnaire]);
  return <QuestionnaireContext value={value}>{children}</QuestionnaireContext>;
}

export function useQuestionnaireContext(): QuestionnaireContextValue {
  const value = use(QuestionnaireContext);
  if (!value) throw new Error('useQuestionnaireContext must be used within a QuestionnaireProvider');
  return value;
}

const ShownItemsContext = createContext<ReadonlySet<string>>(new Set());

/** The ids of the items that the answers bring up. */
export const useShownItems = () => use(ShownItemsContext);

/** Evaluates the conditions once for all who ask. Their readers draw anew only when an item comes or goes. */
export function ShownItemsProvider({ children, control }: { children: ReactNode; control: Control<FormValues> }) {
  const { flatItems, questionnaireItems } = useQuestionnaireContext();
  const values = useWatch({ control });
  // `useWatch` runs this at each change of an answer. Joined into a string, the ids compare by
  // value: as long as the result is "a\nb", the memo returns the same set and the readers of the
  // context stay as they are. The ids themselves must contain no line break.
  const ids = [...getShownItems(flatItems, questionnaireItems, toAnswers(flatItems, values))].join('\n');
  const shown = useMemo(() => new Set(ids.split('\n')), [ids]);
  return <ShownItemsContext value={shown}>{children}</ShownItemsContext>;
}

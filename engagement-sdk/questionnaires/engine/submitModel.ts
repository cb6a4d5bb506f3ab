import { isSameContent } from '@core/cache/argumentsKey';

import { conceptCode } from '../constants';
import { type AnswerInput, type QuestionRecord, QuestionType, type SubmitModelItem } from '../records';
import { modelSubmitForQuestion } from './answers';
import { getCodeForChoice, getValueStringForQuestion, hasItems, isGroupQuestion } from './questions';

type Keyed = Pick<SubmitModelItem, 'linkId'>;

const without = (entries: SubmitModelItem[], { linkId }: Keyed) => entries.filter((entry) => entry.linkId !== linkId);

/** The question's entry in the list, or at the end of a chain of parents that starts there. */
export function getSubmitFor(
  entries: SubmitModelItem[],
  { linkId }: Keyed,
  parentChain: Keyed[] = [],
): SubmitModelItem | undefined {
  const [parent, ...rest] = parentChain;
  if (parent) return getSubmitFor(getSubmitFor(entries, parent)?.item ?? [], { linkId }, rest);
  return entries.find((entry) => entry.linkId === linkId);
}

export function modelSubmitFor(
  input: AnswerInput,
  childEntries: SubmitModelItem[],
  question: QuestionRecord,
  inSync: boolean,
): SubmitModelItem {
  const answer = isGroupQuestion(question) || input === undefined ? undefined : modelSubmitForQuestion(input, question);
  const { linkId, text = '', type } = question;
  return {
    extension: [{ url: conceptCode, valueString: getValueStringForQuestion(question) }],
    inSync,
    linkId,
    text,
    type: type === QuestionType.CHOICE ? (getCodeForChoice(question) ?? type) : type,
    ...((hasItems(question) || childEntries.length > 0) && { item: childEntries }),
    ...(answer && { answer }),
  };
}

/** Puts an entry below its parents, which are made where they are missing. What has changed goes last in its list. */
export function addSubmitFor(
  entries: SubmitModelItem[],
  parentChain: QuestionRecord[],
  entry: SubmitModelItem,
  inSync: boolean,
): SubmitModelItem[] {
  const [first, ...rest] = parentChain;
  if (!first) return [...without(entries, entry), entry];
  const parent = getSubmitFor(entries, first) ?? modelSubmitFor(undefined, [], first, inSync);
  return [
    ...without(entries, first),
    { ...parent, inSync, item: addSubmitFor(parent.item ?? [], rest, entry, inSync) },
  ];
}

/** The entry stays without its answer, so that the next save tells the back end that the answer is gone. */
export function clearSubmitFor(
  entries: SubmitModelItem[],
  parentChain: Keyed[],
  question: Keyed,
  inSync: boolean,
): SubmitModelItem[] {
  const [first, ...rest] = parentChain;
  const held = getSubmitFor(entries, first ?? question);
  if (!held) return entries;
  const { answer, ...unanswered } = held;
  const changed = first
    ? { ...held, inSync, item: clearSubmitFor(held.item ?? [], rest, question, inSync) }
    : { ...unanswered, inSync };
  return [...without(entries, held), changed];
}

/** Without the marks, and without what fails its validation. */
const toSend = (entries: SubmitModelItem[], validation: string[]): SubmitModelItem[] =>
  entries
    .filter(({ linkId }) => !validation.includes(linkId))
    .map(({ inSync, item, ...entry }) => ({ ...entry, ...(item && { item: toSend(item, validation) }) }));

/** What a draft save sends: the changes. */
export function saveSyncStructuring(entries: SubmitModelItem[], validation: string[]): SubmitModelItem[] {
  return entries.flatMap((entry) => {
    if (entry.inSync) return [];
    if (!isGroupQuestion(entry)) return toSend([entry], validation);
    const item = saveSyncStructuring(entry.item ?? [], validation);
    const { inSync, ...group } = entry;
    return item.length > 0 ? [{ ...group, item }] : [];
  });
}

/** What a submission sends: all there is. */
export const submitSyncStructuring = toSend;

export const hasAnswer = (entry: SubmitModelItem | undefined): boolean => Boolean(entry?.answer?.length);

export function reduceSubmitToAnsweredQuestions(entries: SubmitModelItem[]): SubmitModelItem[] {
  return entries.flatMap(({ item: children = [], ...entry }) => {
    const item = reduceSubmitToAnsweredQuestions(children);
    if (item.length > 0) return [{ ...entry, item }];
    return hasAnswer(entry) ? [entry] : [];
  });
}

/** Marks what a save has sent, unless the answer has changed since. */
export function markSaved(entries: SubmitModelItem[], sent: SubmitModelItem[]): SubmitModelItem[] {
  return entries.map((entry) => {
    const saved = getSubmitFor(sent, entry);
    if (!saved) return entry;
    const item = entry.item && markSaved(entry.item, saved.item ?? []);
    const isSaved = isSameContent(entry.answer, saved.answer) && (item ?? []).every(({ inSync }) => inSync);
    return { ...entry, ...(item && { item }), inSync: entry.inSync || isSaved };
  });
}

/*
 * Shows one FHIR group on a single form, so the gallery covers drop-down, radio, check-box,
 * decimal and free-text questions at once. The three choice questions come from one builder and
 * differ just in id, control code and wording; the group then goes to the renderer with the form's
 * control.
 */
import { useForm } from 'react-hook-form';

import { ITEM_CONTROL_SYSTEM, type QuestionnaireItem as Item } from '@core/fhir';
import { QuestionnaireItem } from '@ui/form';

import type { GalleryPageProps } from './types';

/** Every control that a question can have. */
export function Questionnaire({ t }: GalleryPageProps) {
  const { control } = useForm<Record<string, unknown>>();
  const option = (code: string, display: string) => ({ valueCoding: { code, display } });
  // The "other" answer points to its follow-up question by id, so both places must build the same
  // string: for "week" the option and the nested text item both carry "week-other".
  const choice = (linkId: string, kind: string, text: string): Item => ({
    answerOption: [
      option('walking', t('Walking', 'Caminar')),
      { ...option('other', t('Something else', 'Otra cosa')), additionalText: { linkId: `${linkId}-other` } },
      option('Decline to answer', t('Decline to answer', 'Prefiero no responder')),
    ],
    extension: [{ valueCodeableConcept: { coding: [{ code: kind, system: ITEM_CONTROL_SYSTEM }] } }],
    item: [{ linkId: `${linkId}-other`, text: t('What is it?', '¿Qué es?'), type: 'text' }],
    linkId,
    text,
    type: 'choice',
  });
  const items: Item[] = [
    choice('favorite', 'drop-down', t('What do you like best?', '¿Qué le gusta más?')),
    choice('today', 'radio-button', t('What did you do today?', '¿Qué hizo hoy?')),
    choice('week', 'check-box', t('What did you do this week?', '¿Qué hizo esta semana?')),
    { linkId: 'weight', text: t('Your weight in pounds', 'Su peso en libras'), type: 'decimal' },
    { linkId: 'goal', text: t('Your goal', 'Su meta'), type: 'text' },
  ];
  const group: Item = { item: items, linkId: 'moving', text: t('Moving', 'Movimiento'), type: 'group' };
  return <QuestionnaireItem control={control} item={group} />;
}

/*
 * Defines the questions that the app suggests for the virtual assistant, as action items like
 * those the dashboard uses elsewhere. Small factories copy one base item and fill in the id and
 * wording. The ids tie the parts together: one links a suggested question to its rephrasings,
 * another picks out the question that the reduced list drops.
 */
import type { Translate } from '@core/content';
import { Dashboard } from '@core/models';

import type { ActionItem, DuplicatePrePrompt } from '../contract';

/**
 * Fills the fields that a suggested question has no use for. Copies are shallow, so they share one
 * destination object, and changing it on one prompt would change it on all.
 */
const virtualAssistantPrePromptBaseItem: ActionItem = {
  content: '',
  contentCTA: '',
  destination: { route: '' },
  headerContent: '',
  id: '',
  isDismissible: true,
  likelihoodScore: '0.9',
  linkType: Dashboard.ActionItem.LinkType.EXTERNAL_LINK,
  relevancyWeight: 1,
  status: Dashboard.ActionItem.Status.PENDING,
};

/**
 * The id and content come after the spread so that they replace the blanks.
 */
const prompt = (id: string, content: string): ActionItem => ({ ...virtualAssistantPrePromptBaseItem, content, id });
/**
 * Zeroes both scores that prompt would otherwise take from the base, 0.9 and 1.
 */
const unranked = (id: string, content: string) => ({
  ...prompt(id, content),
  likelihoodScore: '0',
  relevancyWeight: 0,
});

/**
 * Used by both the static question and the duplicate mappings, which must agree.
 */
const DOCTORS_ID = '7c054df4-7c76-451c-82e3-8afaa336d534';
const HEALTH_GOALS_ID = '8';

/**
 * Each phrase becomes one entry pairing dynamic action 5001 with the static doctors question. The
 * phrases are English only and don't pass through t.
 */
export const duplicatePrePromptMappings: DuplicatePrePrompt[] = [
  'What primary care doctors are in my network?',
  'Find primary care in my network.',
  'Which primary care doctors take my plan?',
  'Help me find an in-network doctor',
].map((dynamicContent) => ({ dynamicActionId: '5001', dynamicContent, staticActionId: DOCTORS_ID }));

/** The questions that the app itself suggests. */
export function prePromptTexts(t: Translate) {
  // The reduced list is filtered from this one, leaving eight of the nine, without id 8.
  const onboarding = [
    prompt('1', t('ID Card', 'Tarjeta de identificación')),
    prompt('2', t('Summary of Benefits', 'Resumen de beneficios')),
    prompt('3', t('Who is covered on my Plan?', '¿A quién cubre mi plan?')),
    prompt('4', t('Understanding Insurance Basics', 'Conceptos básicos del seguro')),
    prompt('5', t('Is my doctor in network?', '¿Mi médico está en la red?')),
    prompt('6', t('Help me select a PCP', 'Ayúdeme a elegir un médico primario')),
    prompt('7', t('Setup my preferences', 'Configurar mis preferencias')),
    prompt(HEALTH_GOALS_ID, t('I need help setting up my health goals', 'Necesito ayuda con mis metas de salud')),
    prompt('9', t('Tell me how to get additional support', 'Dígame cómo recibir más apoyo')),
  ];
  // In V1, only the care team question keeps the base scores.
  return {
    prePrompts: {
      genAiStaticPrePromptsV1: [
        prompt(
          'e8ea6dd6-9f2e-4f71-910c-3d8b7553b175',
          t('Who is on my care team?', '¿Quién está en mi equipo médico?'),
        ),
        unranked('0fae31ad-9401-4ab5-88b2-448ae73e9d4b', t('What does my plan cover?', '¿Qué cubre mi plan?')),
        unranked(
          '1aa0b311-0015-45f3-9dde-6a1dd20444d3',
          t('Do I have any recent claims?', '¿Tengo reclamaciones recientes?'),
        ),
        unranked('c3dc059d-01a4-49f2-be66-b610f64cec1a', t('Have I met my deductible?', '¿Ya alcancé mi deducible?')),
        unranked(DOCTORS_ID, t('What doctors are in my plan?', '¿Qué médicos están en mi plan?')),
        unranked('cad04fc9-bd45-4cd5-973b-912a7ba48683', t('How do I submit a claim?', '¿Cómo envío una reclamación?')),
      ],
      virtualAssistantGenAiStaticPrePromptV2: onboarding,
      virtualAssistantGenAiStaticPrePromptV2Reduced: onboarding.filter(({ id }) => id !== HEALTH_GOALS_ID),
    },
  };
}

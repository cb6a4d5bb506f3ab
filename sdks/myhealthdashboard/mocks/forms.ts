/*
 * Supplies sample answers for the endpoints of programs, questionnaires and single sign-on. A
 * small builder makes choice questions, one of them goes into the sample questionnaire, and that
 * questionnaire's id is used again in the list of questionnaires. The table is typed by the
 * intersection of the three endpoint maps, so its keys and answers are checked against them.
 */
import { ITEM_CONTROL_SYSTEM } from '@core/fhir';
import { Engagement } from '@core/models';
import { BLANK_PDF, mocksOf } from '@core/service';
import { settings } from '@platform/settings';

import type { programsEndpoints } from '../services/programs/endpoints';
import type { questionnaireEndpoints } from '../services/questionnaires/endpoints';
import type { QuestionnaireDTO, QuestionnaireItemDTO } from '../services/questionnaires/wire';
import type { ssoEndpoints } from '../services/sso/endpoints';

const { ActionPlanId, QuestionnaireCompletionStatus, QuestionnaireID } = Engagement;

/**
 * Wraps a code and its coding system in the nested form that an extension has on the wire.
 */
const concept = (code: string, system: string) => ({ valueCodeableConcept: { coding: [{ code, system }] } });

/**
 * The values in more are spread after the defaults and can replace any of them except the
 * extensions. Those are joined, with the control first: a plain spread would lose it as soon as
 * more brought its own. So mockChoice('tobacco') gives a required radio question with the text
 * 'Question tobacco'.
 */
export const mockChoice = (
  linkId: string,
  control = 'radio-button',
  more: Partial<QuestionnaireItemDTO> = {},
): QuestionnaireItemDTO => ({
  answerOption: [
    { extension: [concept('Y', settings.answerCodingSystem)], valueCoding: { code: '1', display: 'Yes' } },
    { extension: [concept('N', settings.answerCodingSystem)], valueCoding: { code: '2', display: 'No' } },
  ],
  linkId,
  required: true,
  text: `Question ${linkId}`,
  type: 'choice',
  ...more,
  extension: [concept(control, ITEM_CONTROL_SYSTEM), ...(more.extension ?? [])],
});

/**
 * One required choice and one text question that isn't marked as required, so both kinds can be
 * tried.
 */
export const mockQuestionnaire: QuestionnaireDTO = {
  id: QuestionnaireID.HEALTH_RISK_ASSESSMENT,
  item: [mockChoice('tobacco'), { linkId: 'goal', text: 'What would you like to change?', type: 'string' }],
  name: 'My Health Check-in',
};

/**
 * The recommended plan has the same id as the sample plan in the plan mocks, so it can be followed
 * there. Completion dates have two forms: month first with a time in the list of questionnaires,
 * year first without a time for the eligible members. Keep each form in its place.
 */
export const formsMocks = mocksOf<typeof programsEndpoints & typeof questionnaireEndpoints & typeof ssoEndpoints>({
  both: {
    GET_HRA_ELIGIBILITY: { eligible: true },
    GET_LARK_SESSION: { encryptedAppId: 'app', encryptedSession: 'session' },
    GET_PROGRAMS_V1: { data: { programs: { displayPrograms: [], vendorPrograms: [] } } },
    GET_PROGRAMS_V2: {
      data: {
        programsv2: {
          programsv2Response: {
            programs: [{ id: 'WMP_LARK', image: 'weight.png', imageSource: 'Sem', title: 'Weight Management' }],
          },
        },
      },
    },
    GET_QUESTIONNAIRE: mockQuestionnaire,
    GET_QUESTIONNAIRES: {
      questionnaires: [
        {
          completedDates: ['01/15/2026 10:00:00'],
          completionStatus: QuestionnaireCompletionStatus.COMPLETED,
          id: mockQuestionnaire.id,
          keyTypeValue: [
            { key: 'introHeadline', value: 'My Health Check-in' },
            { key: 'welcomeHeadline', value: 'Your health, in a few minutes' },
            { key: 'welcomeParagraph', value: 'Your answers are private.|You can go on later.' },
          ],
          name: 'My Health Check-in',
        },
      ],
    },
    GET_QUESTIONNAIRE_CERTIFICATE: { content: btoa(BLANK_PDF) },
    GET_QUESTIONNAIRE_ELIGIBLE_MEMBERS: {
      members: [
        {
          completedDates: ['2026-01-15'],
          dateOfBirth: '1984-03-12',
          firstName: 'Maria',
          lastName: 'Alvarez',
          memberUid: 'member-1',
        },
      ],
    },
    GET_QUESTIONNAIRE_RECOMMENDATIONS: {
      respCd: '000',
      signals: {
        assessments: [
          {
            assets: { action_plans: { recommendations: [{ id: ActionPlanId.GET_ACTIVE }] } },
            content: 'Small steps keep you well.',
            id: 'everyday',
          },
        ],
      },
    },
    OPT_OUT_OF_QUESTIONNAIRE: undefined,
    RESET_QUESTIONNAIRE: undefined,
    SAVE_QUESTIONNAIRE: undefined,
  },
});

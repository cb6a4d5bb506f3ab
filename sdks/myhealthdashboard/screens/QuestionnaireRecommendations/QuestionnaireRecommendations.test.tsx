/*
 * Checks the recommendations screen against canned assessments and program lists: which
 * recommendations become links and in what order, what is left when one list fails, and what is
 * offered when there is no result. The open helper takes the assessments and, if need be, another
 * answer for the second program list.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { AppUrl, Engagement } from '@core/models';
import { renderScreen } from '@testing/render';
import { httpError } from '@testing/service';

import { Screen } from '../../contract';
import { MyHealthDashboardNavigator } from '../../MyHealthDashboardNavigator';

const { EAT_HEALTHY, GET_ACTIVE } = Engagement.ActionPlanId;
const { NURSE_HELP_LINE } = Engagement.ProgramID;

/**
 * The id serves as title too, so a link can be found by the id of its program.
 */
const programs = {
  data: {
    programsv2: {
      programsv2Response: { programs: ['P1', 'P2', 'P3'].map((id) => ({ id, image: id, title: id })) },
    },
  },
};

/**
 * The nurse line comes from the first program list only, so its tile shows that both lists are
 * searched.
 */
const open = (assessments: object[], GET_PROGRAMS_V2: object = programs) =>
  renderScreen(<MyHealthDashboardNavigator />, {
    answers: {
      GET_PROGRAMS_V1: {
        data: {
          programs: { displayPrograms: [{ displayProgramId: NURSE_HELP_LINE, displayProgramNm: 'Nurse line' }] },
        },
      },
      GET_PROGRAMS_V2,
      GET_QUESTIONNAIRE_RECOMMENDATIONS: { respCd: '000', signals: { assessments } },
    },
    hosted: true,
    params: { initial: false, params: { questionnaireId: 'q' }, screen: Screen.QUESTIONNAIRE_RECOMMENDATIONS },
  });

test('only what can be opened is recommended, and it opens', async () => {
  const dental = (id: string, contentType: string) => ({ author: 'Fluent', contentType, id, title: id });
  // The ids "unknown" and "gone" match no plan or program in the answers, and D2 is a recipe, not
  // a video. None of the three may appear.
  const assets = {
    action_plans: { recommendations: [{ id: GET_ACTIVE }, { id: 'unknown' }, { id: EAT_HEALTHY }] },
    products: { recommendations: [{ id: NURSE_HELP_LINE }, { id: 'P3' }, { id: 'P1' }, { id: 'gone' }] },
    topics: { recommendations: [dental('D1', 'video'), dental('D2', 'recipe')] },
  };
  const { navigationHandler } = await open([{ assets, content: 'Good', id: 'a' }]);
  await screen.findByText('D1');
  const tiles = screen.getAllByRole('link').map(({ props }) => props.accessibilityLabel);
  // The programs do not keep the order of the recommendations: P1 comes before P3, as in the
  // program list, and the nurse line follows although it was recommended first. P2 is missing
  // because nothing recommends it.
  expect(tiles).toEqual(['Get Active', 'Eat Healthy', 'P1', 'P3', expect.stringMatching(/nurse/i), 'D1']);

  await userEvent.press(screen.getByRole('link', { name: 'P3' }));
  // A program is opened through the host's navigation handler, so the test looks at the call and
  // not at a new screen.
  expect(navigationHandler.linkTo).toHaveBeenLastCalledWith({
    action: AppUrl.PROGRAMS_DETAILS,
    params: { programId: 'P3' },
  });
});

test('a list that fails leaves the other recommendations standing', async () => {
  // The failure is expected here, and the mock keeps its error messages out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  const assets = {
    action_plans: { recommendations: [{ id: GET_ACTIVE }] },
    products: { recommendations: [{ id: 'P1' }] },
  };
  // Only the second program list answers with an error. The action plan does not depend on it and
  // must still be there beside the button to try again.
  await open([{ assets, content: 'Good', id: 'a' }], httpError(500));
  await screen.findByRole('button', { name: /try again/i });
  screen.getByRole('link', { name: 'Get Active' });
});

// An empty list of assessments stands for a questionnaire without a result.
test('without a result the questionnaire is offered', async () => {
  await open([]);
  await screen.findByRole('button', { name: 'Start the questionnaire' });
});

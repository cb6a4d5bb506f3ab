/*
 * Loads the member's consultations whenever the dashboard gets focus and shows a card for each,
 * with a press handed to the view model. It also tells the shared header view model whether this
 * section needs its heading. Failure, waiting and nothing to show are checked in that order before
 * the cards are drawn.
 */
import { ComponentLoadingIndicator } from '@components';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { Engagement } from '@core/models';

import { ApiErrorInlineAlert } from '../../components/ApiErrorInlineAlert';
import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useDigitalQuestionnaire } from '../../questionnaires/useDigitalQuestionnaire';
import { CpccCard } from './CpccCard';

const { COMPREHENSIVE_MEDICATION_REVIEW } = Engagement.QuestionnaireID;

/** The dashboard's way to the calls with a pharmacist. */
export function CpccDashboard() {
  const [viewModel, { apiError, apiLoading, questionnaire, showCard }] = useViewModel('cpccDashboard');
  const [header] = useViewModel('manageMyHealthHeader');
  // Passed on with a press, so that the view model can set the questionnaire aside when it opens
  // the next page.
  const { setAside } = useDigitalQuestionnaire().viewModel;
  const { clinicalContent, dashboardContent } = useContent().questionnaire;
  const texts = dashboardContent[COMPREHENSIVE_MEDICATION_REVIEW];
  const { cards } = useStyles().carePlan;
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useNavFocusEffect(load);

  // Only while there is nothing yet. When focus loads again, the cards already there stay in
  // place.
  const isWaiting = apiLoading && !questionnaire;
  // The heading shows with the indicator, the error or the cards. When the component draws
  // nothing, it must go too, or it would stand over an empty space.
  const needsHeader = isWaiting || apiError !== undefined || showCard;
  useEffect(() => header.setHeaderVisibilityFor(COMPREHENSIVE_MEDICATION_REVIEW, needsHeader), [header, needsHeader]);

  // Checked first, so an error takes the place of cards from an earlier load.
  if (apiError) {
    return (
      <ApiErrorInlineAlert
        apiErrorProps={{
          apiErrorResponse: apiError,
          defaultErrorLabel: 'uknGet',
          errorContent: { uknGet: texts.defaultGet },
          reloadButtonText: clinicalContent.buttonReload,
        }}
        inlineAlertProps={{ type: 'info' }}
        onPress={load}
      />
    );
  }
  if (isWaiting) return <ComponentLoadingIndicator isVisible loadingText={texts.loading} />;
  if (!showCard) return null;
  return (
    <View style={cards}>
      {questionnaire?.map((consultation) => (
        <CpccCard
          appointmentType={consultation.appointmentType}
          key={consultation.appointmentType}
          onAction={() => viewModel.handleNavigation(consultation, setAside)}
          status={consultation.status}
        />
      ))}
    </View>
  );
}

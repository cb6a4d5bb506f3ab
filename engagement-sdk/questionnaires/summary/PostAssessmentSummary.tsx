/*
 * Shows the result page of a questionnaire: header, recommendations or an offer to retake, and a
 * footer that leads to the dashboard. Its parts read one shared view model, which useSummary
 * clears and fills when the load effect runs. The content, plans, programs and recommendations
 * load side by side, so each part decides for itself whether it has enough to appear. The load
 * that fills the page at first also serves the reload button.
 */
import { BodyCopy, ComponentLoadingIndicator, H2, H3 } from '@components';
import { useCallback, useEffect } from 'react';
import { Image, View } from 'react-native';

import { Button, ScrollView, useHasLargeText } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { getContentImage } from '../../utils/contentImage';
import { useQuestionnaireConfig } from '../config/useQuestionnaireConfig';
import { ReloadAlert } from '../ReloadAlert';
import { Recommendation } from './Recommendation';

interface SummaryProps {
  route?: { params?: { questionnaireId?: string } };
}

/**
 * Kept outside the component so that each render passes the same object. It takes away the side
 * padding of the scrolled content.
 */
const edgeToEdge = { contentContainer: { paddingHorizontal: 0 } };

function Header() {
  const [, { postAssessmentDetails }] = useViewModel('postAssessmentSummaryViewModel');
  const { imageAccessibilityText } = useContent().postAssessmentSummary;
  const { postAssessmentStyles: styles } = useStyles().postAssessment;
  const { description, image, title } = postAssessmentDetails;
  // Large text gets the full width: the side padding is dropped to leave more room per line.
  const hasLargeText = useHasLargeText();
  // The details are an empty object until the content arrives, and again after a reset, so the
  // header stays away rather than showing an empty frame.
  if (!title) return null;
  return (
    <View style={styles.headerBackground}>
      {image ? (
        <View style={styles.imageContainer}>
          <Image
            accessible
            accessibilityLabel={imageAccessibilityText}
            source={getContentImage(image)}
            style={styles.image}
          />
        </View>
      ) : null}
      <View style={[styles.mainContent, hasLargeText && { paddingHorizontal: 0 }]}>
        <H2 maxFontSizeMultiplier={1.5} styleOverrides={{ h2: styles.headerText }}>
          {title}
        </H2>
        <BodyCopy styleOverrides={{ bodyCopy: styles.subHeaderText }}>{description}</BodyCopy>
      </View>
    </View>
  );
}

/** Offers the assessment anew when its answers recommend nothing. */
function NoRecommendation({ questionnaireId }: { questionnaireId: string }) {
  const [viewModel, { assessments, recommendations }] = useViewModel('postAssessmentSummaryViewModel');
  const { noRecommendationsText, retakeAssessment } = useContent().postAssessmentSummary;
  const { postAssessmentStyles: styles } = useStyles().postAssessment;
  // Both checks matter: before the answer arrives nothing is known, and after a failed request
  // retakeAssessment is still false, so the reload alert appears without this offer. Plans and
  // programs play no part, so the offer can come while they still load.
  if (!recommendations.loaded || !assessments.retakeAssessment) return null;
  return (
    <View style={styles.noRecommendationsContainer}>
      <H3 styleOverrides={{ h3: styles.noRecommendationsText }} testID={noRecommendationsText}>
        {noRecommendationsText}
      </H3>
      <View style={styles.retakeAssessmentButtonContainer}>
        <Button
          onPress={() => viewModel.navigateToWelcomeScreen(questionnaireId)}
          testID={retakeAssessment}
          title={retakeAssessment}
        />
      </View>
    </View>
  );
}

interface FooterProps {
  buttonPress: () => void;
  buttonText: string;
  footerText?: string;
}

function Footer({ buttonPress, buttonText, footerText }: FooterProps) {
  const { footerStyle: styles } = useStyles().postAssessment;
  return (
    <View style={styles.footerBackground}>
      {footerText ? (
        <BodyCopy styleOverrides={{ bodyCopy: styles.footerText }} testID={footerText}>
          {footerText}
        </BodyCopy>
      ) : null}
      <View style={styles.buttonStyle}>
        <Button inverted onPress={buttonPress} testID={buttonText} title={buttonText} />
      </View>
    </View>
  );
}

/**
 * Starts the loads and boils their records down to the two flags that the page needs.
 */
function useSummary(questionnaireId: string) {
  const [viewModel, state] = useViewModel('postAssessmentSummaryViewModel');
  const pageTag = useQuestionnaireConfig(questionnaireId)?.recommendationFeature?.analytics?.state?.page;
  const loadRecommendations = useCallback(
    () => void viewModel.loadRecommendations(questionnaireId),
    [questionnaireId, viewModel],
  );
  // The reset has to come first, because it drops pending requests and empties the records; run
  // last, it would discard the loads just begun. None of them is awaited here: each writes its own
  // part of the state when it settles. The function changes only with the questionnaire or the
  // view model, so the focus hook isn't given a new one on every render.
  const load = useCallback(() => {
    viewModel.reset();
    void viewModel.loadContent();
    void viewModel.loadActionPlans();
    void viewModel.loadPrograms();
    loadRecommendations();
  }, [loadRecommendations, viewModel]);
  useNavFocusEffect(load);
  // Sends the page view once a tag is configured, and again only if the tag or the view model
  // changes. Ordinary state updates don't repeat it.
  useEffect(() => {
    if (pageTag) viewModel.track(EngagementRoutes.POST_ASSESSMENT_SUMMARY, pageTag, undefined, 'trackState');
  }, [pageTag, viewModel]);

  // A failed link counts as loaded, so if only the programs fail, the alert stands above the plans
  // and topics that did arrive. Failed recommendations need the exception in isLoading: the topics
  // are asked for after them, so their record would stay unloaded and the indicator would never go
  // away.
  const links = Object.values(state.recommendationLink);
  return {
    hasFailed: state.recommendations.showError || links.some(({ showError }) => showError),
    isLoading: [state.recommendations, ...links].some(({ loaded }) => !loaded) && !state.recommendations.showError,
    load,
    state,
    viewModel,
  };
}

/** What a finished assessment leads to. */
export function PostAssessmentSummary({ route }: SummaryProps) {
  const { questionnaireId = '' } = route?.params ?? {};
  const { hasFailed, isLoading, load, state, viewModel } = useSummary(questionnaireId);
  const { clinicalContent } = useContent().questionnaire;
  const { doneButton, recommendationError } = useContent().postAssessmentSummary;
  const { postAssessmentStyles: styles } = useStyles().postAssessment;
  return (
    <ScrollView styles={edgeToEdge}>
      <View style={styles.rootContainer}>
        <Header />
        <ComponentLoadingIndicator isVisible={isLoading} loadingText={clinicalContent.loading} />
        {hasFailed ? <ReloadAlert onReload={load} text={recommendationError.errorText} /> : null}
        {isLoading ? null : <Recommendation questionnaireId={questionnaireId} />}
        <NoRecommendation questionnaireId={questionnaireId} />
      </View>
      <Footer
        buttonPress={() => viewModel.navigate(EngagementRoutes.DASHBOARD)}
        buttonText={doneButton}
        footerText={state.postAssessmentDetails.footerText}
      />
    </ScrollView>
  );
}

/*
 * Shows the consent notice that stands before a questionnaire, and leads on to the questionnaire
 * or back to the dashboard. The hook useNotice holds the logic and the component only draws: the
 * hook waits for the questionnaire's configuration, then either reports the page view or skips
 * ahead, and returns the handlers for the two buttons. Both the skip and a successful acceptance
 * leave through the same goOn, which picks the next screen from the configuration.
 */
import { BodyCopy, BulletItem, Button, ButtonType, H2, InlineAlert } from '@components';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useAction } from '@core/hooks';
import { ScrollView } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useEngagementSdk, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { Preference } from '../AssessmentsService';
import { DIGITAL_QUESTIONNAIRE_TESTID, generateTestId } from '../config/testIds';
import { useQuestionnaireConfig } from '../config/useQuestionnaireConfig';

const { COMPONENT_TYPE, QUESTIONNAIRE } = DIGITAL_QUESTIONNAIRE_TESTID;

interface NoticeParams {
  /** The member has agreed elsewhere, and goes straight on. */
  bypassAdaGinaConsent?: boolean;
  isRx?: boolean;
  /**
   * Handed to acceptNotice when the member agrees. An empty object takes its place when the route
   * leaves it out.
   */
  preference?: Preference;
  questionnaireId: string;
}

interface AdaGinaScreenProps {
  route?: { params?: NoticeParams };
}

/**
 * Gives useNotice an object to destructure when the route brings no params.
 */
const NO_PARAMS: NoticeParams = { questionnaireId: '' };

function useNotice({ route }: AdaGinaScreenProps) {
  const { bypassAdaGinaConsent, isRx, preference = {}, questionnaireId } = route?.params ?? NO_PARAMS;
  const config = useQuestionnaireConfig(questionnaireId);
  const { navigateReplace } = useEngagementSdk();
  const [viewModel] = useViewModel('questionnaireWelcome');
  const tags = config?.noticeFeatures?.analytics;
  // Any defined value counts, so an empty categoryFeatures still leads to the category screen.
  // This is false as well while the configuration is undefined, which is why the skip waits for
  // isReady.
  const hasCategories = config?.categoryFeatures !== undefined;

  // The member may have gone back before the consent was recorded.
  const from = [EngagementRoutes.ADA_GINA_SCREEN];
  const goOn = () =>
    navigateReplace(
      hasCategories
        ? { from, params: { isRx, questionnaireId }, routeName: EngagementRoutes.QUESTIONNAIRE_CATEGORY }
        : {
            from,
            params: { index: 0, isRx, questionnaireId, screen: 1 },
            routeName: EngagementRoutes.DIGITAL_QUESTIONNAIRE,
          },
    );
  // The consent is awaited before goOn, so a rejected acceptNotice never reaches the navigation
  // and the member stays here to see the error.
  const accept = useAction(async () => {
    // A representative goes on without agreeing for the member.
    if (!viewModel.isEmulatedUser) await viewModel.services.assessmentsService.acceptNotice(preference);
    goOn();
  });

  const isReady = config !== undefined;
  const pageTag = tags?.state?.page;
  // An effect event sees the values of the latest render, so goOn and pageTag are current although
  // the effect below does not list them.
  const enter = useEffectEvent(() => {
    if (bypassAdaGinaConsent) goOn();
    else viewModel.trackAnalyticsState(pageTag);
  });
  // Depends on readiness alone: a new configuration object in a later render neither reports the
  // page again nor navigates a second time.
  useEffect(() => {
    if (isReady) enter();
  }, [isReady]);

  return {
    accept,
    isSkipped: bypassAdaGinaConsent,
    onAcceptPress() {
      // Tracked before the request starts, so the press counts even when recording the consent
      // fails.
      viewModel.trackAnalyticsAction(tags?.action?.acceptButton);
      void accept.run();
    },
    // Declining sends nothing to the assessments service, so the stored preference stays as it
    // was.
    onDeclinePress() {
      viewModel.trackAnalyticsAction(tags?.action?.declineButton);
      viewModel.navigateToDashboardScreen();
    },
    questionnaireId,
  };
}

/** Asks for the consent without which the health check-in does not open. */
export function AdaGinaScreen(props: AdaGinaScreenProps) {
  const { accept, isSkipped, onAcceptPress, onDeclinePress, questionnaireId } = useNotice(props);
  const { adaGinaScreenContent: content } = useContent().questionnaire;
  const { adaGinaScreen: styles } = useStyles();
  // This comes after the hooks, which must run on every render. The effect in useNotice still runs
  // and navigates on while nothing is drawn.
  if (isSkipped) return null;
  const button = { buttonContainer: styles.buttonSize };
  return (
    <ScrollView>
      <View style={styles.mainContainer}>
        <H2
          maxFontSizeMultiplier={1.5}
          styleOverrides={{ h2: styles.title }}
          testID={generateTestId(QUESTIONNAIRE.ADA_GINA, COMPONENT_TYPE.HEADER, questionnaireId)}
        >
          {content.title}
        </H2>
        <BodyCopy styleOverrides={{ bodyCopy: styles.contentText }}>{content.purpose}</BodyCopy>
        <View style={styles.contentContainer}>
          {Object.values(content.bullets).map((text) => (
            <View key={text} style={styles.bulletViewStyle}>
              <BulletItem styleOverrides={{ bullet: styles.bulletWeight }}>
                <BodyCopy styleOverrides={{ bodyCopy: styles.bulletText }}>{text}</BodyCopy>
              </BulletItem>
            </View>
          ))}
        </View>
        {accept.error ? (
          <InlineAlert type="error">
            <BodyCopy>{content.error}</BodyCopy>
          </InlineAlert>
        ) : null}
        <View style={styles.buttonsContainer}>
          <Button
            buttonText={content.accept}
            onPress={onAcceptPress}
            styleOverrides={button}
            testID={content.accept}
            type={accept.loading ? ButtonType.LARGE_PRIMARY_INACTIVE : ButtonType.LARGE_PRIMARY_ACTIVE}
          />
          <Button
            buttonText={content.decline}
            onPress={onDeclinePress}
            styleOverrides={button}
            testID={content.decline}
            type={ButtonType.LARGE_SECONDARY_ACTIVE}
          />
        </View>
      </View>
    </ScrollView>
  );
}

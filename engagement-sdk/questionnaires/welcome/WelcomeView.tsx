/*
 * Draws the first screen of a questionnaire from what useWelcomeView returns. WelcomeView chooses
 * between loading, failure, emptiness and the full screen, and passes the same welcome object to
 * Header and Body, which therefore share one state and one set of handlers. Presses go back to the
 * hook through those handlers, and no component here keeps state of its own. The questionnaire's
 * feature flags decide which optional parts appear.
 */
import {
  BodyCopy,
  BulletItem,
  Button,
  ButtonType,
  ComponentLoadingIndicator,
  H1,
  ModalLoadingIndicator,
} from '@components';
import { Image, type TextStyle, View } from 'react-native';

import { Engagement } from '@core/models';
import { Button as TransparentButton, EmptyState, ScrollView, useHasLargeText } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { DIGITAL_QUESTIONNAIRE_TESTID, generateTestId } from '../config/testIds';
import { EstimatedTimeAndIncentives } from '../dashboard/EstimatedTimeAndIncentives';
import { getQuestionnaireImage } from '../pictures';
import { ReloadAlert } from '../ReloadAlert';
import { OptoutBottomDrawer, QuestionTryAgainDrawer } from './drawers';
import { NurseLine } from './nurseLine';
import { type ScreenProps, useWelcomeView } from './useWelcomeView';

const { COMPONENT_TYPE, QUESTIONNAIRE } = DIGITAL_QUESTIONNAIRE_TESTID;

/**
 * Derived from the hook, so the compiler checks every component here against a change in what the
 * hook returns.
 */
type Welcome = ReturnType<typeof useWelcomeView>;

/** Long words still fit a small phone with large text. */
const useTitleLook = (style: TextStyle) => ({
  maxFontSizeMultiplier: 1.5,
  styleOverrides: { h1: { ...style, ...(useHasLargeText() && { paddingHorizontal: 0 }) } },
});

function useOptoutContent(questionnaireId: string) {
  const { welcomeContent } = useContent().questionnaire;
  // The content is typed by the known questionnaire ids, while the id at hand is any string. The
  // wider type makes a miss undefined, which callers have to handle.
  const texts: Partial<Record<string, (typeof welcomeContent)[Engagement.QuestionnaireID]>> = welcomeContent;
  return texts[questionnaireId];
}

/**
 * The drawers hang on the single value openDrawer, so the opt-out and the failure drawer are never
 * shown together. Trying again calls the same onOptout as the first confirmation. The modal
 * indicator follows state.loading, which the opt-out and the preference look-up share. A
 * questionnaire without welcome texts gets no opt-out drawer.
 */
function Header({ welcome }: { welcome: Welcome }) {
  const { closeDrawer, features, onCancelOptout, onOptout, openDrawer, questionnaireId, state, viewModel } = welcome;
  const { welcomeView: styles } = useStyles();
  const optout = useOptoutContent(questionnaireId);
  const title = useTitleLook(styles.title);
  return (
    <View style={styles.headerContainer}>
      <View style={styles.estimatedTimeAndIncentives}>
        <EstimatedTimeAndIncentives
          showEstimateTime={features?.ui?.showEstimatedTime}
          showIncentives={features?.ui?.showIncentives}
          visible={features?.ui?.showEstimatedTimeAndIncentivesCard}
        />
      </View>
      {features?.ui?.showMemberName ? (
        <H1
          accessibilityRole="header"
          numberOfLines={3}
          {...title}
          testID={generateTestId(QUESTIONNAIRE.WELCOME, COMPONENT_TYPE.GREETING, questionnaireId)}
        >
          {viewModel.getMemberName(questionnaireId)}
        </H1>
      ) : null}
      <ModalLoadingIndicator isVisible={state.loading} />
      {optout ? (
        <OptoutBottomDrawer
          drawerContent={optout}
          onCancel={onCancelOptout}
          onClosePressed={closeDrawer}
          onOptout={onOptout}
          showing={openDrawer === 'optout'}
        />
      ) : null}
      <QuestionTryAgainDrawer onClosePressed={closeDrawer} onTryAgain={onOptout} showing={openDrawer === 'failure'} />
    </View>
  );
}

/**
 * One string holds all the bullets, parted by '|': 'Sleep|Diet' gives two, whose test ids end in 1
 * and 2. The pieces are not trimmed, so spaces around the bar stay in the text. The index can
 * serve as the key because the bullets keep no state.
 */
function Bullets({ paragraph, questionnaireId }: { paragraph: string; questionnaireId: string }) {
  const { welcomeView: styles } = useStyles();
  const testId = generateTestId(QUESTIONNAIRE.WELCOME, COMPONENT_TYPE.BULLET_ITEM, questionnaireId);
  return (
    <View>
      {paragraph.split('|').map((text, index) => (
        <View key={index} style={styles.contentContainer}>
          <BulletItem
            styleOverrides={{ bullet: styles.bulletStyles, rootContainer: { flexShrink: 1 } }}
            testID={`${testId}${index + 1}`}
          >
            <BodyCopy maxFontSizeMultiplier={1.7} styleOverrides={{ bodyCopy: styles.contentText }}>
              {text}
            </BodyCopy>
          </BulletItem>
        </View>
      ))}
    </View>
  );
}

/** Takes the questionnaire off the dashboard for good, once the member has confirmed that. */
function UIDontShowMeThisAgain({ welcome }: { welcome: Welcome }) {
  const { welcomeView: styles } = useStyles();
  const texts = useOptoutContent(welcome.questionnaireId);
  // Disabled for an emulated user, so a representative cannot start the opt-out on the member's
  // behalf. The accessibility text doubles as the test id, so changing the wording changes the id
  // too.
  return (
    <View style={styles.buttonContainer}>
      <TransparentButton
        accessibilityLabel={texts?.returnAccessibilityText}
        disabled={welcome.viewModel.isEmulatedUser}
        onPress={welcome.onDoNotShowPress}
        styles={{ container: { flex: 1 } }}
        testID={texts?.returnAccessibilityText}
        title={texts?.return}
        transparent
      />
    </View>
  );
}

function Body({ welcome }: { welcome: Welcome }) {
  const { features, headline, onNurseLinePress, onStartPress, paragraph, questionnaire, questionnaireId, state } =
    welcome;
  const { welcomeView: styles } = useStyles();
  const { welcome: texts } = useContent().questionnaireScreens;
  // Called even when no headline will be drawn, since hooks must run in the same order on every
  // render.
  const headlineLook = useTitleLook(styles.subContentStyle);
  // Only this status changes the label to the one for continuing; any other reads as a start. The
  // test id of the button stays texts.start in both cases.
  const isUnderWay = questionnaire?.completionStatus === Engagement.QuestionnaireCompletionStatus.INPROGRESS;
  // These describe the last preference look-up. When it has failed, a banner appears whose reload
  // calls onStartPress, so trying again is the same as pressing start. The start button itself
  // stays in place below the banner.
  const { loaded, showError } = state.adaGinaPreference;
  return (
    <View style={styles.bodyContainer}>
      {features?.ui?.showSubTitle && headline ? (
        <H1
          accessibilityRole="header"
          {...headlineLook}
          testID={generateTestId(QUESTIONNAIRE.WELCOME, COMPONENT_TYPE.HEADER, questionnaireId)}
        >
          {headline}
        </H1>
      ) : null}
      {features?.ui?.showBody && paragraph ? <Bullets paragraph={paragraph} questionnaireId={questionnaireId} /> : null}
      {loaded && showError ? (
        <View style={styles.preferenceErrorBanner}>
          <ReloadAlert onReload={onStartPress} text={texts.preferenceError} />
        </View>
      ) : null}
      <View style={styles.button}>
        <Button
          buttonText={isUnderWay ? texts.continue : texts.start}
          onPress={onStartPress}
          testID={texts.start}
          type={ButtonType.LARGE_PRIMARY_WHITE}
        />
      </View>
      <UIDontShowMeThisAgain welcome={welcome} />
      {features?.ui?.showNurseLineLink ? <NurseLine isWelcomeView onPress={onNurseLinePress} /> : null}
    </View>
  );
}

/** The first screen of a questionnaire: what it is about, and the ways into it, out of it and to a nurse. */
export function WelcomeView(props: ScreenProps) {
  const welcome = useWelcomeView(props);
  const { hasFailed, isLoading, load, questionnaireId } = welcome;
  const { questionnaire: content, questionnaireScreens } = useContent();
  const { welcomeView: styles } = useStyles();
  // The hooks all stand above this first return, so their order does not change when loading ends.
  if (isLoading) return <ComponentLoadingIndicator isVisible loadingText={content.clinicalContent.loading} />;
  // A failed load is checked first and offers a reload; a load that went well but brought no
  // questionnaire gets the empty state. Below this block the questionnaire is known to exist.
  if (hasFailed || !welcome.questionnaire) {
    const { none, noneText } = questionnaireScreens.welcome;
    return (
      <ScrollView>
        {hasFailed ? (
          <ReloadAlert onReload={load} text={content.clinicalContent.apiError} />
        ) : (
          <EmptyState body={noneText} title={none} />
        )}
      </ScrollView>
    );
  }
  // The picture lies outside the scroll view, so it stays in place while the content moves. It is
  // hidden from screen readers.
  return (
    <View style={styles.rootContainer}>
      <Image aria-hidden source={getQuestionnaireImage(questionnaireId)} style={styles.imageContainer} />
      <ScrollView contentContainerStyle={styles.overlay} styles={{ contentContainer: styles.scrollViewContainer }}>
        <Header welcome={welcome} />
        <Body welcome={welcome} />
      </ScrollView>
    </View>
  );
}

/*
 * Draws the buttons and links under a page, in a full form for a loaded questionnaire and a
 * reduced one for a failed load. Both take their handlers and feature switches from
 * `useNavigationBlock`, so the components here only decide which controls appear. The exception is
 * leaving by the exit link, whose handler comes in through the props.
 */
import { View } from 'react-native';

import { Link } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { NurseLine } from '../welcome/nurseLine';
import { DigitalQuestionnaireButton, DigitalQuestionnaireSaveButton } from './controls/buttons';
import { DigitalQuestionnaireSubmitButton } from './controls/DigitalQuestionnaireSubmitButton';
import { type NavigationBlockProps, useNavigationBlock } from './useNavigationBlock';

/**
 * The label doubles as the test id, so a change to the content text also changes what tests must
 * look for.
 */
function PageLink({ label, onPress }: { label: string; onPress: () => void }) {
  const styles = useStyles().digitalQuestionnaire;
  return (
    <Link
      label={label}
      onPress={onPress}
      role="link"
      styles={{ container: styles.bodyLinkContainer, label: styles.bodyLinkText }}
      testID={label}
    />
  );
}

/** Leaves the questionnaire and drops what is not saved. */
function DoThisLaterLink({ onPress }: { onPress: () => void }) {
  const { doThisLater } = useContent().questionnaire.digitalQuestionnaireContent.navigationButton;
  return <PageLink label={doThisLater} onPress={onPress} />;
}

/** What is left under a questionnaire that could not be loaded. */
export function RenderNavigationErrorUI(props: NavigationBlockProps) {
  // Without `features` the link is left out, and the container stays empty.
  const { features, onLaterPress } = useNavigationBlock(props);
  const { navigationContainer } = useStyles().digitalQuestionnaire;
  return (
    <View style={navigationContainer}>
      {features?.ui?.showDoLaterButton ? <DoThisLaterLink onPress={onLaterPress} /> : null}
    </View>
  );
}

/** The way on, back, out and to a nurse. */
export function RenderNavigationSuccessUI(props: NavigationBlockProps) {
  const { config, isTyping, onExitPress, params } = props;
  const { category, questionnaireId, screen } = params;
  // `isTyping` and `config` are passed on to the save button from the props, while the press
  // handlers come from this hook.
  const block = useNavigationBlock(props);
  const { navigation: texts } = useContent().questionnaireScreens;
  const styles = useStyles().digitalQuestionnaire;

  const next = { onPress: block.onNext, testID: texts.next, title: texts.next };
  const saveCategory = {
    loading: block.isSending,
    onPress: block.onSaveCategoryPress,
    testID: texts.saveAndContinue,
    title: texts.saveAndContinue,
  };
  // The last page of a category saves that category and continues; only a questionnaire opened
  // without a category ends in a submission. Both buttons show the same `isSending`.
  const last = category ? (
    <DigitalQuestionnaireButton button={saveCategory} />
  ) : (
    <DigitalQuestionnaireSubmitButton isSending={block.isSending} onPress={block.onSubmitPress} />
  );
  // Page 2 of 3 gets Next, Previous and Save; a single page gets the final button and Save,
  // without Previous. Below them there is one way out: the later link if the feature is on,
  // otherwise the exit link.
  return (
    <View style={styles.navigationContainer}>
      {block.isLastPage ? last : <DigitalQuestionnaireButton button={next} />}
      {screen > 1 ? (
        <DigitalQuestionnaireButton
          button={{ inverted: true, onPress: block.onPreviousPress, testID: texts.previous, title: texts.previous }}
        />
      ) : null}
      <DigitalQuestionnaireSaveButton
        category={category}
        config={config}
        isTyping={isTyping}
        onPress={block.onSavePress}
        questionnaireId={questionnaireId}
      />
      <View style={styles.buttonSeperator} />
      {block.features?.ui?.showDoLaterButton ? (
        <DoThisLaterLink onPress={block.onLaterPress} />
      ) : (
        <PageLink label={texts.exit} onPress={onExitPress} />
      )}
      {config?.welcomeViewFeatures?.ui?.showNurseLineLink ? <NurseLine onPress={block.onNurseLinePress} /> : null}
    </View>
  );
}

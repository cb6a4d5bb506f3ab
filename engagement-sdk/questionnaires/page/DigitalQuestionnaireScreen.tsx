/*
 * Draws one page of a questionnaire from what `useQuestionnairePage` returns. That hook is called
 * once, in the screen component, and its result is handed down to the content, the scroll view,
 * the scroll button and the leave drawers, so that they work on the same refs and handlers. The
 * screen has three outcomes: a failed load with a way to reload, a loading indicator, or the page
 * with its progress bar. The notices sit above the scroll view or inside it, depending on the text
 * size.
 */
import { BodyCopy, ComponentLoadingIndicator, InlineAlert } from '@components';
import { View } from 'react-native';

import { InputScroll, Text, useHasLargeText } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { ReloadAlert } from '../ReloadAlert';
import { useDigitalQuestionnaire } from '../useDigitalQuestionnaire';
import { DigitalQuestionnaireLastSaveBanner, UnansweredRequiredQuestionsBanner } from './controls/banners';
import { DigitalQuestionnaireProgressBar } from './controls/DigitalQuestionnaireProgressBar';
import { LeaveDrawers } from './controls/LeaveDrawers';
import { DigitalQuetionniareFooterContent, DigitalQuetionniareHeaderContent } from './DynamicContent';
import { RenderNavigationErrorUI, RenderNavigationSuccessUI } from './NavigationBlock';
import type { PageProps } from './pageParams';
import { Questions } from './questions/Questions';
import { DigitalQuestionnaireScrollButton } from './scrolling/DigitalQuestionnaireScrollButton';
import { useQuestionnairePage } from './useQuestionnairePage';

/**
 * Taken from the hook's return type, so that a change there reaches `PageContent` without a second
 * definition to keep in step.
 */
type Page = ReturnType<typeof useQuestionnairePage>;

/** What the questionnaire says before its first question and after its last. */
function Note({ text }: { text: string }) {
  // The hook runs before the text is tested, so the order of hooks stays the same when the text is
  // empty and nothing is drawn.
  const { displayNote } = useStyles().digitalQuestionnaireQuestions;
  return text ? <Text style={displayNote}>{text}</Text> : null;
}

function Failure({ text }: { text: string }) {
  return (
    <InlineAlert type="error">
      <BodyCopy>{text}</BodyCopy>
    </InlineAlert>
  );
}

/** What the member should know before going on: that something is open, or where the last visit ended. */
function Notices({ isResumed }: { isResumed: boolean }) {
  const { feature } = useDigitalQuestionnaire().state;
  const { scrolling } = useContent().questionnaire.hook.scrollToUnansweredRequiredQuestionContent;
  const { noticeText } = useStyles().digitalQuestionnaire;
  // The resume hint gives way while unanswered required questions are highlighted, so the member
  // is not told two things at once about where to go on.
  return (
    <>
      <UnansweredRequiredQuestionsBanner />
      {isResumed && !feature.highlightUnansweredRequiredQuestion ? <Text style={noticeText}>{scrolling}</Text> : null}
    </>
  );
}

/**
 * Everything that scrolls, in reading order: notices if the text is large, back-end header, intro,
 * questions, outro, back-end footer, save or submit errors, last save, navigation. Pages count
 * from 1, so a questionnaire that fits on one page shows both the intro and the outro. Errors come
 * right before the navigation, near the buttons that lead to them.
 */
function PageContent({ page }: { page: Page }) {
  const { block, isResumed, params, state } = page;
  const { page: texts } = useContent().questionnaireScreens;
  const { mainContainer } = useStyles().digitalQuestionnaire;
  // The registered view wraps the whole scrolled content, including the notices when they are not
  // pinned, so its height changes with them.
  return (
    <View ref={page.registerContainerRef} style={mainContainer}>
      {useHasLargeText() ? <Notices isResumed={isResumed} /> : null}
      <DigitalQuetionniareHeaderContent questionnaireId={params.questionnaireId} />
      {params.screen === 1 ? <Note text={state.displayNote.introText} /> : null}
      <Questions {...page.questionProps} questions={page.questions} />
      {page.isLastPage ? <Note text={state.displayNote.outroText} /> : null}
      <DigitalQuetionniareFooterContent questionnaireId={params.questionnaireId} />
      {state.save.showError ? <Failure text={texts.saveError} /> : null}
      {state.submit.showError ? <Failure text={texts.submitError} /> : null}
      <DigitalQuestionnaireLastSaveBanner />
      <RenderNavigationSuccessUI {...block} />
    </View>
  );
}

/**
 * All hooks run before the first return below. One moved under the failure or loading branch would
 * be called in some renders and not in others, which React does not allow.
 */
export function DigitalQuestionnaireScreen(props: PageProps) {
  const page = useQuestionnairePage(props);
  const { page: texts } = useContent().questionnaireScreens;
  const { container, questionnaireLoadingErrorStateContainer } = useStyles().digitalQuestionnaire;
  const { block, hasFailed, isLoaded, params, progress, scrolling } = page;
  // Large texts would leave no room for the questions.
  const areNoticesPinned = !useHasLargeText();

  // Tested before `isLoaded`, because a questionnaire that has failed without being loaded would
  // otherwise show the loading indicator with no way to reload. The navigation stays available
  // here in its reduced form.
  if (hasFailed) {
    return (
      <InputScroll>
        <View style={questionnaireLoadingErrorStateContainer}>
          <ReloadAlert onReload={page.reload} text={texts.loadError} />
        </View>
        <RenderNavigationErrorUI {...block} />
      </InputScroll>
    );
  }
  if (!isLoaded) return <ComponentLoadingIndicator isVisible loadingText={texts.loading} />;
  // The progress bar, the scroll button and the drawers are siblings of the scroll view, so they
  // do not move with the questions. The scroll button shares `scrollViewRef` with `InputScroll`,
  // and both of its directions are off as long as `scrolling` is undefined.
  return (
    <View style={container}>
      <DigitalQuestionnaireProgressBar
        accessibilityText={texts.progress}
        current={progress.current}
        questionnaireId={params.questionnaireId}
        total={progress.total}
      />
      {areNoticesPinned ? <Notices isResumed={page.isResumed} /> : null}
      <InputScroll
        onContentSizeChange={page.onContentSizeChange}
        onLayout={page.onLayout}
        onScroll={page.onScroll}
        ref={page.scrollViewRef}
      >
        <PageContent page={page} />
      </InputScroll>
      <DigitalQuestionnaireScrollButton
        enableScrollToBottomButton={scrolling?.showScrollToBottomButton}
        enableScrollToTopButton={scrolling?.showScrollToTopButton}
        ref={page.scrollButtonRef}
        scrollViewRef={page.scrollViewRef}
      />
      {page.pressGuard}
      <LeaveDrawers {...page.leave} config={block.config} params={params} />
    </View>
  );
}

/*
 * Shows a bottom drawer with the member's details, the days on which an assessment was completed,
 * and a button that downloads it as a PDF. The drawer keeps no state of its own: whether it is
 * open, loading or showing an error is all in the dashboard's view model, which other components
 * can share. A press on the button runs through `onDownloadPress`, whose changes to that state
 * redraw the drawer.
 */
import { BodyCopy, BottomDrawer, InlineAlert } from '@components';
import { View } from 'react-native';

import { usePdfDownload } from '@core/files';
import { formatDate, getFullName } from '@core/format';
import { Button } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useEngagementContextOnly } from '../../EngagementContext';
import { TAVRIN_ANALYTICS } from '../../tags';
import { HRAAnalytics } from '../config/analytics';
import { useDrawerLook } from '../welcome/drawers';

function MemberInfo() {
  const { profile } = useEngagementContextOnly().state.memberContext;
  const content = useContent().questionnaire.digitalQuestionnaireCompletedViewContent;
  const styles = useStyles().digitalQuestionnaireCompletedView;
  // `accessible` groups each label with its value, so that a screen reader takes the pair as one
  // element.
  return (
    <View style={styles.memberDetails}>
      <View accessible style={styles.memberInfoView}>
        <BodyCopy styleOverrides={{ bodyCopy: styles.memberInfoLabel }}>{content.memberLabel}</BodyCopy>
        <BodyCopy>{getFullName(profile ?? {})}</BodyCopy>
      </View>
      <View accessible style={[styles.memberInfoView, styles.memberInfoViewMargin]}>
        <BodyCopy styleOverrides={{ bodyCopy: styles.memberInfoLabel }}>{content.dobLabel}</BodyCopy>
        <BodyCopy>{formatDate(profile?.dateOfBirth)}</BodyCopy>
      </View>
    </View>
  );
}

function useCompletedAssessments() {
  const [viewModel, state] = useViewModel('questionnaireDashboard');
  const content = useContent().questionnaire.digitalQuestionnaireCompletedViewContent;
  // A failed download is reported through this callback, which makes the drawer show its message
  // to try again.
  const { download } = usePdfDownload(() => viewModel.setState({ showDownloadPdfError: true }));
  // When no questionnaire in the list has the completed id, the drawer simply has no dates to
  // show.
  const questionnaire = state.questionnaireList.find(({ id }) => id === viewModel.completedQuestionnaireId);

  return {
    content,
    // A time may follow the day.
    dates: questionnaire?.completedDates?.map((date) => date.split(' ')[0]) ?? [],
    // Tracks the press, then starts the spinner and clears the error of an earlier attempt in one
    // update, so that an old message does not stand beside a new download.
    async onDownloadPress() {
      viewModel.track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, HRAAnalytics.INTRO_CARD_DOWNLOAD_ASSESSMENT_BUTTON);
      viewModel.setState({ isDownloadLoading: true, showDownloadPdfError: false });
      await download({
        // The drawer closes from this callback and not at the press. It can therefore show the
        // spinner while the document loads, and the error if that fails.
        beforeOpen: () => viewModel.setState({ viewCompletedModal: false }),
        fileName: content.pdfTitle,
        // Handed over as a function, so that loading starts within `download` and not while these
        // options are put together.
        load: () => viewModel.loadCompletedAssessments(),
        successMessage: content.downloadCompleteSuccess,
      });
      viewModel.setState({ isDownloadLoading: false });
    },
    state,
    viewModel,
  };
}

/** When the member finished the health check-in, with the document about it. */
export function CompletedAssessments() {
  const { content, dates, onDownloadPress, state, viewModel } = useCompletedAssessments();
  const styles = useStyles().digitalQuestionnaireCompletedView;
  // `useDrawerLook` is a hook although it is called among the props, so it must stay where every
  // render reaches it, with no condition or early return before it.
  return (
    <BottomDrawer
      body={content.description}
      onClosePressed={() => viewModel.setState({ viewCompletedModal: false })}
      showing={state.viewCompletedModal}
      styleOverrides={{ ...useDrawerLook(), tooltipBody: styles.description }}
      title={content.title}
    >
      <MemberInfo />
      <View style={styles.dateCompletionView}>
        <BodyCopy accessibilityRole="header" styleOverrides={{ bodyCopy: styles.dateCompletionTitle }}>
          {content.completedDateTitle}
        </BodyCopy>
        {dates.map((date) => (
          <BodyCopy key={date} styleOverrides={{ bodyCopy: styles.completedDatesDataView }}>
            {date}
          </BodyCopy>
        ))}
      </View>
      {state.showDownloadPdfError ? (
        <View style={styles.AlertMargin}>
          <InlineAlert type="error">
            <BodyCopy>{content.tryAgain}</BodyCopy>
          </InlineAlert>
        </View>
      ) : null}
      <View style={styles.buttonContainer}>
        <Button
          accessibilityLabel={content.downloadAccessbilityLabel}
          loading={state.isDownloadLoading}
          onPress={() => void onDownloadPress()}
          testID={content.download}
          title={content.download}
        />
      </View>
    </BottomDrawer>
  );
}

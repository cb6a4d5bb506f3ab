import {
  BodyCopy,
  BodyLink,
  Button,
  ButtonType,
  ComponentLoadingIndicator,
  FootNote,
  H2,
  IconNames,
  PageAlert,
} from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { UnsettledWriteError } from '@core/service';
import { getStringProp } from '@core/utils';
import { InputScroll, useLastRow } from '@ui';

import { ApiErrorInlineAlert } from '../components/ApiErrorInlineAlert';
import { useContent, useNavFocusEffect, useNavigationParams, useStyles } from '../core/hooks';
import { useViewModel } from '../core/useViewModel';
import { ReportFields } from './ReportFields';
import { MAX_COUNT } from './SelfReportedViewModel';

const stretch = { stretchGuard: { flex: 0 } };

/** The form by which members report a habit that no device measures. */
export function SelfReportedActivities(props: Parameters<typeof useNavigationParams>[0]) {
  const { navigateToActivityTracker, ...params } = useNavigationParams(props);
  const activityCode = getStringProp(params, 'activityId') ?? '';
  const [viewModel, state] = useViewModel('selfReported');
  const { selfReported: texts } = useContent();
  const { selfReported: styles } = useStyles();
  const load = useCallback(() => void viewModel.getContent(activityCode), [activityCode, viewModel]);
  useNavFocusEffect(load);

  const { activities, activityContent: activity, apiLoading, content, message, sendingError } = state;
  const errorAlert = (text: string, onPress: () => void) => (
    <ApiErrorInlineAlert
      apiErrorProps={{ defaultErrorLabel: 'text', errorContent: { text }, reloadButtonText: texts.tryAgain }}
      onPress={onPress}
    />
  );
  const lastDay = useLastRow(activities.length);
  if (state.loading) return <ComponentLoadingIndicator isVisible loadingText={texts.ajaxSelfReported} />;
  if (!activity || !content) return <View style={styles.page}>{errorAlert(texts.errors.apiErrors.uknGet, load)}</View>;

  const submit = () => void viewModel.submitReport(Boolean(navigateToActivityTracker));
  const canSubmit = !apiLoading && !viewModel.isEmulatedUser;
  return (
    <InputScroll>
      <View style={styles.content}>
        {message && <PageAlert headline={message} id={message} showing type="success" />}
        <H2>{activity.title}</H2>
        <BodyCopy>{activity.description}</BodyCopy>
        {activities.map((entry) => (
          <ReportFields
            activity={activity}
            content={content}
            entry={entry}
            isOnly={activities.length === 1}
            key={entry.id}
            ref={entry === activities.at(-1) ? lastDay : undefined}
          />
        ))}
        {activities.length < MAX_COUNT && (
          <BodyLink iconName={IconNames.PLUS} onPress={() => viewModel.addActivity()}>
            {texts.addDay}
          </BodyLink>
        )}
        {sendingError !== undefined &&
          errorAlert(sendingError instanceof UnsettledWriteError ? texts.sendUnsettled : texts.sendFailed, submit)}
        <Button
          buttonText={content.submitBtn}
          onPress={submit}
          styleOverrides={stretch}
          testID="engagement.activityTracking.submit"
          type={canSubmit ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_PRIMARY_INACTIVE}
        />
        <FootNote>{content.footer}</FootNote>
      </View>
    </InputScroll>
  );
}

import { BodyCopy, Button, ButtonType, H2, InlineAlert, ModalLoadingIndicator, Popup } from '@components';
import { useCallback } from 'react';
import { Image, View } from 'react-native';

import { getStringProp } from '@core/utils';

import { useContent, useNavFocusEffect, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { getContentImage } from '../../utils/contentImage';
import { PlanError } from '../components/PlanError';
import { PlanPage } from '../components/PlanPage';
import { Status } from '../data/ActionPlan';
import { actionPlanStringIDs } from '../data/actionPlanStringIDs';
import { ActionPlanAddDeviceScreen } from '../progress/ActionPlanAddDeviceScreen';
import { ActionPlanSetupMode } from '../viewModels/ActionPlanSetupViewModel';
import { potentialDisplayHelper } from './planSteps';

/** The question before the member gives up the plan they are on. */
function SwitchActionPlan() {
  const [viewModel, { data, extra }] = useViewModel('actionPlanSetup');
  const texts = data?.dialogs.switchActionPlan;
  return (
    <Popup
      body={texts?.text}
      buttons={[
        { onPress: () => viewModel.keepPlan(), text: texts?.buttonOneText ?? '' },
        { onPress: () => void viewModel.startPlan(), text: texts?.buttonTwoText ?? '', type: 'primary' },
      ]}
      isVisible={extra.isReplacing}
      onBackdropPress={() => viewModel.keepPlan()}
      title={texts?.title}
    />
  );
}

function PlanSetup() {
  const [viewModel, { extra }] = useViewModel('actionPlanSetup');
  const { errors, progress, select } = useContent().actionPlans;
  const styles = useStyles().actionPlans.setup;
  const { plan } = viewModel;
  if (!plan) {
    return (
      <InlineAlert type="error">
        <BodyCopy>{errors.apiErrors.emptyUnknownGet}</BodyCopy>
      </InlineAlert>
    );
  }
  const isUnderWay = viewModel.mode === ActionPlanSetupMode.NONE;
  const start = plan.status === Status.COMPLETED ? progress.startAgain : progress.getStarted;
  return (
    <View style={styles.rootContainer}>
      <Image aria-hidden source={getContentImage(plan.images.details)} style={styles.image} />
      <H2 styleOverrides={{ h2: styles.title }}>{plan.planName}</H2>
      <BodyCopy styleOverrides={{ bodyCopy: { ...styles.description, fontFamily: 'SFProText-Semibold' } }}>
        {plan.planDetailTitle}
      </BodyCopy>
      <BodyCopy styleOverrides={{ bodyCopy: styles.description }}>{plan.planDetailDesc}</BodyCopy>
      <BodyCopy styleOverrides={{ bodyCopy: styles.description }}>{potentialDisplayHelper(plan, select)}</BodyCopy>
      {extra.updateError && <PlanError error={extra.updateError} isUpdate onPress={() => void viewModel.startPlan()} />}
      <Button
        buttonText={isUnderWay ? viewModel.getString(actionPlanStringIDs.listScreen.continueBtnTxt) : start}
        onPress={() => void viewModel.onActionPressed()}
        styleOverrides={styles.actionButton}
        testID="engagement.actionPlans.setup"
        type={ButtonType.LARGE_PRIMARY_ACTIVE}
      />
    </View>
  );
}

/** What a plan is about, and its start. */
export function ActionPlanSetupScreen(props: Parameters<typeof useNavigationParams>[0]) {
  const actionPlanId = getStringProp(useNavigationParams(props), 'actionPlanId') ?? '';
  const [viewModel, { error, extra, loading }] = useViewModel('actionPlanSetup');
  const load = useCallback(() => void viewModel.loadPlan(actionPlanId), [actionPlanId, viewModel]);
  useNavFocusEffect(load);

  if (extra.asksForDevice) return <ActionPlanAddDeviceScreen />;
  return (
    <>
      <PlanPage error={error} loading={loading} onRetry={load}>
        <PlanSetup />
      </PlanPage>
      <SwitchActionPlan />
      <ModalLoadingIndicator isVisible={extra.updating} />
    </>
  );
}

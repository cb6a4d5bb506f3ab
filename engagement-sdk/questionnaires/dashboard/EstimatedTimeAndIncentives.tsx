/*
 * Draws a card with the estimated time of a questionnaire, the incentive for it, or both. The time
 * comes straight from the content, while the amount of the incentive is asked for through a view
 * model once that part is mounted. Where the incentive is switched off, nothing is requested.
 */
import { BodyCopy } from '@components';
import Clock from 'lucide-react-native/icons/clock';
import Gift from 'lucide-react-native/icons/gift';
import { useEffect } from 'react';
import { View } from 'react-native';

import { createIcon } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';

/**
 * The icons are made once, outside the components. Made during a render, they would be new
 * component types each time, and React would mount them afresh.
 */
const TimeIcon = createIcon(Clock);
const IncentiveIcon = createIcon(Gift);

interface EstimatedTimeAndIncentivesProps {
  showEstimateTime?: boolean;
  showIncentives?: boolean;
  visible?: boolean;
}

function EstimatedTime() {
  const { defaultTime } = useContent().questionnaire.estimatedTimeAndIncentivesContent;
  const styles = useStyles().estimatedTimeAndIncentives;
  return (
    <View accessible style={styles.incentiveHorizontalContainer}>
      <TimeIcon style={styles.estimatedImage} />
      <View style={styles.columnAlign}>
        <BodyCopy styleOverrides={{ bodyCopy: styles.estimatedTitle }}>{defaultTime.title}</BodyCopy>
        <BodyCopy styleOverrides={{ bodyCopy: styles.estimatedValue }}>{defaultTime.value}</BodyCopy>
      </View>
    </View>
  );
}

function Incentive() {
  const [viewModel, { incentive }] = useViewModel('estimatedTimeAndIncentivesCard');
  const { defaultIncentive } = useContent().questionnaire.estimatedTimeAndIncentivesContent;
  const styles = useStyles().estimatedTimeAndIncentives;
  // React takes what an effect returns as its cleanup, so `getIncentive` has to return either
  // nothing or a function, not a promise.
  useEffect(() => viewModel.getIncentive(), [viewModel]);
  // The content's text holds "$0" as its placeholder. With no data the amount is "$0" too, and the
  // text stays as it is; with "$25", a text "Earn $0" becomes "Earn $25". The amount goes in
  // through a function because a dollar sign can have a special meaning in a replacement string.
  const [amount = '$0'] = incentive.data;
  return (
    <View accessible style={styles.incentiveHorizontalContainer}>
      <IncentiveIcon style={styles.incentiveImage} />
      <View style={styles.columnAlign}>
        <BodyCopy styleOverrides={{ bodyCopy: styles.title }}>{defaultIncentive.title}</BodyCopy>
        <BodyCopy styleOverrides={{ bodyCopy: styles.value }}>
          {defaultIncentive.value.replace('$0', () => amount)}
        </BodyCopy>
      </View>
    </View>
  );
}

/** How long a questionnaire takes, and what the member gets for it. */
export function EstimatedTimeAndIncentives({
  showEstimateTime,
  showIncentives,
  visible,
}: EstimatedTimeAndIncentivesProps) {
  // This hook must run before the early return below, since React needs the same hooks in each
  // render.
  const styles = useStyles().estimatedTimeAndIncentives;
  // `visible` governs the card as a whole. With both parts off nothing is drawn either, which
  // avoids an empty card.
  if (!visible || !(showEstimateTime || showIncentives)) return null;
  return (
    <View style={styles.incentiveCardView}>
      {showEstimateTime ? <EstimatedTime /> : null}
      {showIncentives ? <Incentive /> : null}
    </View>
  );
}

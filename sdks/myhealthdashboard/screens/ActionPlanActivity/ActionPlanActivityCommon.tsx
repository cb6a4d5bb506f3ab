/*
 * Lays out a challenge or a meal plan around the content passed as children.
 * `useActionPlanActivity` takes the two ids and gives back the activity, its state and the `start`
 * and `finish` actions. The buttons need an activity: start shows until it has started, while
 * finish shows either way. Links inside the children reach the press handler through
 * `ActivityContext`, not through props. A failed start and a failed finish show the same alert.
 */
import { type ReactNode, useMemo } from 'react';
import { Image, View } from 'react-native';

import { Button, InlineAlert, ScrollView, ScrollViewContentNoPadding, Text, useFocusAfterRemoval } from '@ui';

import { ChallengeRewardsTooltip } from '../../components/plans/ChallengeRewardsTooltip';
import type { ActionPlanImage } from '../../services/plans/types';
import { ActivityContext } from './ActivityContext';
import { useActionPlanActivity } from './useActionPlanActivity';

interface ActionPlanActivityCommonProps {
  children: ReactNode;
  image?: ActionPlanImage;
  /**
   * The id of the challenge or of the meal plan, depending on which screen renders the frame.
   */
  referenceId: string;
  stepId: string;
  subtitle?: string;
  title: string;
}

/** The frame of a challenge and of a meal plan, with the buttons to start and to finish it. */
export function ActionPlanActivityCommon({ children, image, subtitle, title, ...ids }: ActionPlanActivityCommonProps) {
  // The ids were collected by the rest pattern above, so a prop added to the interface but not
  // unpacked there would be passed to the hook too.
  const { activity, content, finish, hasStarted, onActivityPress, planName, start, styles, testId } =
    useActionPlanActivity(ids);
  // The button to start goes away.
  const { emptyRef: startedRef } = useFocusAfterRemoval(hasStarted ? 0 : 1);
  // A new object on each render would make every reader of the context render again, so it is
  // rebuilt only when the handler changes.
  const value = useMemo(() => ({ onActivityPress }), [onActivityPress]);

  return (
    <ScrollView style={styles.container}>
      {image?.uri ? (
        <ScrollViewContentNoPadding top>
          <Image aria-hidden source={{ uri: image.uri }} style={styles.headerImageContainer} />
        </ScrollViewContentNoPadding>
      ) : null}
      <View style={styles.headerInfoSection}>
        <View style={[styles.challengeRewardsTooltipContainer, image?.uri && styles.challengeRewardsTooltipOnPicture]}>
          <ChallengeRewardsTooltip />
        </View>
        <Text h6 style={styles.planName}>
          {planName}
        </Text>
        <Text h1 role="heading" style={styles.challengeName}>
          {title}
        </Text>
        {subtitle ? <Text>{subtitle}</Text> : null}
      </View>
      {(start.error ?? finish.error) ? <InlineAlert type="error">{content.failed}</InlineAlert> : null}
      {activity && hasStarted ? <InlineAlert ref={startedRef}>{content.started}</InlineAlert> : null}
      {activity && !hasStarted ? (
        <Button
          inverted
          loading={start.loading}
          onPress={() => void start.run()}
          testID={testId`start`}
          title={content.start}
        />
      ) : null}
      <ActivityContext value={value}>{children}</ActivityContext>
      {activity ? (
        <Button
          loading={finish.loading}
          onPress={() => void finish.run()}
          testID={testId`finish`}
          title={content.done}
        />
      ) : null}
    </ScrollView>
  );
}

/*
 * Offers to link a device for an action plan, or to skip that step. Both ways end at the action
 * plan: skipping goes there at once, linking goes by way of the device screen and returns there
 * when the member is back here with a device. The hook holds this logic and the component lays it
 * out.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';

import { Button, ScrollView, Text } from '@ui';

import { MY_HEALTH_DASHBOARD_TAGS, Screen } from '../../contract';
import { myHealthDashboardImage } from '../../illustrations/images';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { usePlanDevice } from '../ActionPlan/usePlanDevice';

const { ACTION_PLANS_DETAIL_STEP_LINK, ACTIVITY_TRACKING_ADD_DEVICE_INTEGRATION } = MY_HEALTH_DASHBOARD_TAGS.ACTIONS;

function useLinkDeviceScreen() {
  const { content, getImage, metrics, navigation, styles, testId } = useMyHealthDashboardContext('linkDeviceScreen');
  // The empty default and the trim below keep the body free of the word "undefined" and of a
  // trailing space when no device is named.
  const { deviceNeeded = '', hasDevice } = usePlanDevice();
  // Without this flag, a member who already has a device would be sent away as soon as the screen
  // opens.
  const [wentToDevices, setWentToDevices] = useState(false);
  // Focus is needed too: the flag is set before the device screen opens, and this screen can stay
  // mounted beneath it.
  const isBack = useIsFocused() && wentToDevices;

  // Runs again when hasDevice changes, so an answer that comes after the return still counts. A
  // member who returns without a device stays here and can try again or skip.
  useEffect(() => {
    if (isBack && hasDevice) navigation.popTo(Screen.ACTION_PLAN);
  }, [hasDevice, isBack, navigation]);

  return {
    body: `${content.linkDeviceBody} ${deviceNeeded}`.trim(),
    content,
    image: getImage(myHealthDashboardImage.ACTION_PLAN_LINK_DEVICE),
    onLinkDevicePress() {
      setWentToDevices(true);
      navigation.navigate(Screen.ACTIVITY_TRACKING_MANAGE_INTEGRATIONS);
      metrics.trackAction(ACTIVITY_TRACKING_ADD_DEVICE_INTEGRATION);
    },
    onSkipNowPress() {
      navigation.popTo(Screen.ACTION_PLAN);
      metrics.trackAction(ACTION_PLANS_DETAIL_STEP_LINK);
    },
    styles,
    testId,
  };
}

/** Invites the member to link a device to a new plan. */
export function LinkDeviceScreen() {
  const { body, content, image, onLinkDevicePress, onSkipNowPress, styles, testId } = useLinkDeviceScreen();

  return (
    <ScrollView contentContainerStyle={styles.container}>
      <Text h1 role="heading" style={styles.header}>
        {content.linkDeviceHeadline}
      </Text>
      <Image aria-hidden resizeMode="cover" source={image} style={styles.headerImage} />
      <Text h3 role="heading">
        {content.addDeviceTitle}
      </Text>
      <Text>{body}</Text>
      <View style={styles.buttonContainer}>
        <Button
          onPress={onLinkDevicePress}
          styles={styles.linkButton}
          testID={testId`link`}
          title={content.linkDevice}
        />
        <Button inverted onPress={onSkipNowPress} testID={testId`skip`} title={content.skipNow} />
      </View>
    </ScrollView>
  );
}

import { BodyCopy, Button, ButtonType, ComponentLoadingIndicator, H1, H3 } from '@components';
import { useCallback, useEffect, useRef } from 'react';
import { type HostInstance, Image, View } from 'react-native';

import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { ScrollView, useAccessibility } from '@ui';

import { useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { getContentImage } from '../../utils/contentImage';
import { PlanError } from '../components/PlanError';
import { actionPlanStringIDs } from '../data/actionPlanStringIDs';

/** Invites the member to link a device for a plan that follows what it measures. */
export function ActionPlanAddDeviceScreen() {
  const [viewModel, { data, error }] = useViewModel('actionPlanAddDevice');
  const styles = useStyles().actionPlans;
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useNavFocusEffect(load);

  const texts = data?.addDeviceScreen;
  const linkText = data?.getStringOrEmpty(actionPlanStringIDs.addDeviceScreen.linkDeviceBtnTxt);
  const isReady = Boolean(texts && linkText);
  // This screen takes the place of the plan whose start was pressed.
  const titleRef = useRef<HostInstance>(null);
  const { setAccessibilityFocus } = useAccessibility();
  useEffect(() => (isReady ? setAccessibilityFocus(titleRef).cancel : undefined), [isReady, setAccessibilityFocus]);

  if (error) {
    return (
      <View style={styles.page}>
        <PlanError error={error} onPress={load} />
      </View>
    );
  }
  if (!texts || !linkText) return <ComponentLoadingIndicator isVisible />;

  const { bodyCopy, bottomButton, container, h1, h3, image, topButton } = styles.addDevice;
  const { bottomButtonText, description, subtitle, title } = texts;
  return (
    <ScrollView styles={{ contentContainer: styles.page }}>
      <View style={container}>
        <FocusTarget ref={titleRef}>
          <H1 accessibilityLabel={title} styleOverrides={{ h1 }} testID={title}>
            {title}
          </H1>
        </FocusTarget>
        {texts.image ? <Image aria-hidden source={getContentImage(texts.image)} style={image} /> : null}
        <H3 accessibilityLabel={subtitle} styleOverrides={{ h3 }} testID={subtitle}>
          {subtitle}
        </H3>
        <BodyCopy styleOverrides={{ bodyCopy }}>{description}</BodyCopy>
        <Button
          buttonText={linkText}
          onPress={() => viewModel.onLinkDevicePress()}
          styleOverrides={topButton}
          type={ButtonType.LARGE_PRIMARY_ACTIVE}
        />
        <Button
          buttonText={bottomButtonText}
          onPress={() => viewModel.onSkipPress()}
          styleOverrides={bottomButton}
          type={ButtonType.LARGE_SECONDARY_ACTIVE}
        />
      </View>
    </ScrollView>
  );
}

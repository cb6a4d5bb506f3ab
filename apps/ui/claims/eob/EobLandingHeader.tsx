import { BottomSheet, type BottomSheetHandle, Button, Text } from '@microapps/ui';
import { useRef } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { UnderstandYourEOB } from './UnderstandYourEOB';

const FULL_HEIGHT = ['100%'];

export function EobLandingHeader() {
  const { analyticsId, content, isMobile, styles, testId } = useClaimsMicroappContext('eobLandingHeader');
  const sheet = useRef<BottomSheetHandle>(null);
  const close = () => sheet.current?.close();
  return (
    <View style={styles.container}>
      {!isMobile && (
        <Text heading={2} testID={testId`title`} variant="headlineSmall">
          {content.title}
        </Text>
      )}
      <Text testID={testId`description`}>{content.subtitle}</Text>
      <Button
        accessibilityLabel={content.understandYourEobAccessibilityLabel}
        alignLeft
        analytics={analyticsId`understand-your-eob-link-click`}
        icon="arrow-top-right"
        label={content.understandYourEob}
        noPadding
        onPress={() => sheet.current?.open()}
        testID={testId`understand-eob-button`}
        variant="text"
      />
      <BottomSheet
        actions={[
          {
            analytics: analyticsId`close-button-click`,
            label: content.closeButton,
            onPress: close,
            testID: testId`close-button`,
            variant: 'text',
          },
        ]}
        ref={sheet}
        snapPoints={FULL_HEIGHT}
        testID={testId`understand-eob-bottomsheet`}
        title={content.understandYourEobTitle}
        titleHeading={3}
      >
        <UnderstandYourEOB onModalClose={close} />
      </BottomSheet>
    </View>
  );
}

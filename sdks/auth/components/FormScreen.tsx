import type { ReactNode, Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { useSpokenTitle } from '@core/navigation';
import { InputScroll, LoadingOverlay, Text, usePageAlert } from '@ui';

import { useAuthContextOnly } from '../AuthContext';

interface FormScreenProps {
  children?: ReactNode;
  /** Stays at the bottom of a screen that is not full. */
  footer?: ReactNode;
  heading: string;
  headingRef?: Ref<HostInstance>;
  /** Covers the screen with a spinner. */
  isLoading?: boolean;
  subheader?: string;
  testID: string;
}

/** The frame of a step of registration or recovery. It draws the page alerts of the `withPageAlert` around it. */
export function FormScreen({ children, footer, heading, headingRef, isLoading, subheader, testID }: FormScreenProps) {
  const styles = useAuthContextOnly().styles.formScreen;
  const { renderAlerts } = usePageAlert();
  // Whoever gives a ref leads the screen reader to the heading.
  useSpokenTitle(headingRef ? '' : heading);

  return (
    <View style={styles.container} testID={testID}>
      <InputScroll contentContainerStyle={styles.content} pinned={renderAlerts()}>
        <Text ref={headingRef} h1 role="heading" testID={`${testID}.heading`}>
          {heading}
        </Text>
        {subheader ? (
          <Text body style={styles.subheader} testID={`${testID}.subtitle`}>
            {subheader}
          </Text>
        ) : null}
        {children}
        {footer ? <View style={styles.footer}>{footer}</View> : null}
      </InputScroll>
      {isLoading && <LoadingOverlay />}
    </View>
  );
}

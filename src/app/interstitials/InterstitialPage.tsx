/*
 * Lays out one question as a page: an illustration, a title and paragraphs, with the caller's
 * buttons below them, all in one scroll view. On mount it moves accessibility focus to the title,
 * so that a screen reader starts at the new question.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import type { Icon } from '@core/models';
import { useUnknownSdkContext } from '@core/sdk';
import { Illustration, ScrollView, Text, useAccessibility } from '@ui';

interface InterstitialPageProps {
  /** The buttons. */
  children: ReactNode;
  icon: Icon;
  /**
   * Each text is also its React key, so no two may be equal.
   */
  paragraphs: string[];
  preset?: 'body' | 'h5';
  title: string;
}

/** The layout of an interstitial that asks one question. */
export function InterstitialPage({ children, icon, paragraphs, preset = 'body', title }: InterstitialPageProps) {
  const { getIconNode } = useUnknownSdkContext();
  const titleRef = useRef<HostInstance>(null);
  // The effect below returns the cancel function of the focus request as its cleanup, so a request
  // still pending is dropped when the page unmounts.
  const { setAccessibilityFocus } = useAccessibility();
  // The next question takes the place of the last, in the same window.
  useEffect(() => setAccessibilityFocus(titleRef).cancel, [setAccessibilityFocus]);
  return (
    <ScrollView styles={{ contentContainer: styles.page }}>
      <View style={styles.question}>
        <Illustration icon={getIconNode(icon)} width={200} />
        <Text ref={titleRef} h1 role="heading" style={styles.text}>
          {title}
        </Text>
        {paragraphs.map((paragraph) => (
          <Text key={paragraph} preset={preset} style={styles.text}>
            {paragraph}
          </Text>
        ))}
      </View>
      {children}
    </ScrollView>
  );
}

/**
 * Because both page and question grow, the question takes the spare height and the buttons sit at
 * the bottom; longer content scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  question: { alignItems: 'center', flexGrow: 1, gap: 20, justifyContent: 'center', paddingBottom: 40 },
  text: { textAlign: 'center' },
});

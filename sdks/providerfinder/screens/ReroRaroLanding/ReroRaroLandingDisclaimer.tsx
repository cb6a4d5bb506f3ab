/*
 * Puts a link on the landing and a drawer behind it that lists the disclaimers. The list is a
 * component of its own below the theme's error boundary, so its hook reads the update date inside
 * that boundary and not beside the link.
 */
import { Drawer, Link, Text } from '@ui';

import { useReroRaroLandingDisclaimer, useReroRaroLandingDisclaimerContent } from './useReroRaroLandingDisclaimer';

export function ReroRaroLandingDisclaimerContent() {
  const { disclaimers, styles } = useReroRaroLandingDisclaimerContent();
  // The text itself serves as the key, so two equal disclaimers would clash. The index only
  // numbers the test IDs, starting at disclaimerText0.
  return disclaimers.map((disclaimer, index) => (
    <Text key={disclaimer} style={styles.disclaimer} testID={`disclaimerText${index}`}>
      {disclaimer}
    </Text>
  ));
}

/** How far the directory can be relied on. */
export function ReroRaroLandingDisclaimer() {
  const { content, isVisible, onClose, onLinkPress, testId, theme } = useReroRaroLandingDisclaimer();
  return (
    <>
      <Link label={content.viewDisclaimer} onPress={onLinkPress} testID="viewDisclaimer" />
      <Drawer onRequestClose={onClose} testID={testId('drawer')} title={content.title} visible={isVisible}>
        <theme.errorBoundary.screen>
          <ReroRaroLandingDisclaimerContent />
        </theme.errorBoundary.screen>
      </Drawer>
    </>
  );
}

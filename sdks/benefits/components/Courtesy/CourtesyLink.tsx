/*
 * Shows an external link, or the link text as an information message when there is no address to
 * open.
 */
import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { ExternalLink, InlineAlert, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';

interface CourtesyLinkProps {
  header?: string;
  linkText: string;
  /**
   * An empty string is treated like a missing address, so callers can pass a failed lookup
   * straight through.
   */
  linkUrl?: string;
  onCourtesyLinkPress?: () => void;
}

export function CourtesyLink({ header, linkText, linkUrl, onCourtesyLinkPress }: CourtesyLinkProps) {
  const { parts } = useBenefitsContextOnly().styles;

  function onLinkPress() {
    // The optional callback runs before the link opens, so a caller's tracking is recorded before
    // the member leaves.
    onCourtesyLinkPress?.();
    handleLinkNavigation(linkUrl);
  }

  // The header uses a conditional with null instead of &&, because an empty string left as a
  // direct child of a View is an error in React Native.
  return (
    <View style={parts.stack}>
      {header ? <Text>{header}</Text> : null}
      {linkUrl ? (
        <ExternalLink label={linkText} onPress={onLinkPress} />
      ) : (
        <InlineAlert type="info">
          <Text bodySmall testID="benefits.courtseyLink.errorMessage">
            {linkText}
          </Text>
        </InlineAlert>
      )}
    </View>
  );
}

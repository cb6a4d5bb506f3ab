/*
 * Floats a round button over a screen and, while unfolded, a labelled download entry above it.
 * Whether it is unfolded is the component's own state; the round button flips it, and its icon and
 * accessibility label follow. Pressing the entry folds the menu and passes the press to the
 * parent, which decides what to open.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { FloatingActionButton, renderIcon, Text, Touchable } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';

/** A round button that unfolds the entry which opens the download. */
export function FloatingActionButtonContainer({ onDownloadRecordsPress }: { onDownloadRecordsPress: () => void }) {
  const {
    content: { downloadRecords: content },
    getIcon,
    styles: { floatingActionButtonContainer: styles },
    theme,
  } = useMyHealthRecordsContextOnly();
  const [expanded, setExpanded] = useState(false);
  const download = () => {
    // Folds first, so that the entry is no longer unfolded behind whatever the parent opens, nor
    // when the member comes back from it.
    setExpanded(false);
    onDownloadRecordsPress();
  };

  // The entry is mounted only while unfolded, so a screen reader cannot reach it before that.
  return (
    <View style={styles.container}>
      {expanded && (
        <Touchable
          onPress={download}
          style={styles.shareButtonContainer}
          testID="myHealthRecords.landing.downloadRecords"
        >
          {renderIcon(getIcon(Icon.DOWNLOAD), styles.shareButtonIcon)}
          <Text bodySmall style={styles.floatingShareButtonText}>
            {content.download}
          </Text>
        </Touchable>
      )}
      <FloatingActionButton
        accessibilityLabel={
          expanded ? content.expandedShareButtonAccessibilityLabel : content.shareButtonAccessibilityLabel
        }
        color={theme.colorScheme.primary}
        expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        size="large"
        testID="myHealthRecords.landing.shareButton"
      >
        {/* Turned, the arrow leads into a tray. */}
        {renderIcon(getIcon(expanded ? Icon.DELETE : Icon.LOGIN), styles.floatingButtonIcon)}
      </FloatingActionButton>
    </View>
  );
}

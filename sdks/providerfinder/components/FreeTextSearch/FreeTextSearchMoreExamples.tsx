/*
 * Shows further example searches, written in markdown, in a drawer. The ok button and the drawer's
 * own close request run the same callback, and the caller holds the visibility, so the drawer goes
 * away only when isVisible changes.
 */
import { View } from 'react-native';

import { Drawer } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface FreeTextSearchMoreExamplesProps {
  isVisible: boolean;
  onRequestClose: () => void;
}

export function FreeTextSearchMoreExamples({ isVisible, onRequestClose }: FreeTextSearchMoreExamplesProps) {
  const { content, styles } = useProviderFinderContext('freeTextSearchMoreExamples');
  return (
    <Drawer
      buttons={[{ onPress: onRequestClose, testID: 'providerFinder.freeTextSearchMoreExamples.ok', title: content.ok }]}
      onRequestClose={onRequestClose}
      title={content.searchExamplesTitle}
      visible={isVisible}
    >
      <View style={styles.container}>
        <MarkdownRenderer content={content.moreExamples} renderOptions={styles.markdownRenderer} />
      </View>
    </Drawer>
  );
}

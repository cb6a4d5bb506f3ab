/*
 * Renders the description of a recognition as rich text and follows the links in it.
 */
import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { MarkdownRenderer } from '@ui/markdown';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

/** About the recognition programme, below the address of the find-care site. */
const LEARN_MORE = 'assets/documents/korvith-program.pdf';

interface RecognitionDescriptionProps {
  /**
   * Chooses the small caption text in place of body text.
   */
  caption?: boolean;
  description: string;
  recognitionCode: string;
}

export function RecognitionDescription({ caption = false, description, recognitionCode }: RecognitionDescriptionProps) {
  const { metrics, reroRaroServiceBaseUrl, styles, testId } = useProviderFinderContext('recognitionDescription');

  function onLinkPress(url: string) {
    // Only an exact match is tracked. The two parts are joined without a separator, so the base
    // address has to end in a slash.
    if (url === `${reroRaroServiceBaseUrl}${LEARN_MORE}`) {
      metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.KORVITH_PROVIDER_RECOGNITION_LINK);
    }
    // Runs for each link, tracked or not.
    handleLinkNavigation(url);
  }

  return (
    <View style={styles.description}>
      <MarkdownRenderer
        html={description}
        onLinkPress={onLinkPress}
        renderOptions={{ bodyPreset: caption ? 'caption2' : 'body', headerScope: 3 }}
        testID={testId(recognitionCode)}
      />
    </View>
  );
}

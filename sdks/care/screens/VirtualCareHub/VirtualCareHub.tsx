/*
 * Lays out the virtual care hub: a markdown header, the cards and the consent popup.
 * useVirtualCareHub supplies the cards, the header's link handler and the popup's state, and this
 * component adds the texts and styles.
 */
import { DisclaimerPopup, ScrollView } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { useCareContextOnly } from '../../CareContext';
import { useVirtualCareHub } from './useVirtualCareHub';
import { VirtualCareCard } from './VirtualCareCard';

export function VirtualCareHub() {
  const { content, state, styles } = useCareContextOnly();
  // The popup's state comes from the same hook as the cards, because pressing the
  // behavioral-health card is what sets its disclaimer id.
  const { cards, disclaimer, onHeaderLinkPress } = useVirtualCareHub();

  return (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.virtualCareHub.content}>
      <MarkdownRenderer
        content={content.virtualCareHub.sectionHeader}
        onLinkPress={onHeaderLinkPress}
        renderOptions={{ bodyPreset: 'bodySmall', headerScope: 3 }}
        styles={{ container: styles.virtualCareHub.header }}
        testID="care.screen.virtualCareHub.sectionHeader"
      />
      {cards.map((card) => (
        <VirtualCareCard key={card.illustration} cardContent={card} />
      ))}
      <DisclaimerPopup
        {...disclaimer}
        content={content.disclaimerPopUp}
        isEmulation={Boolean(state.memberContext.emulation)}
      />
    </ScrollView>
  );
}

/*
 * Shows the filter choices in a full-screen drawer, with one button that applies them and carries
 * the number of results in its title.
 */
import { formatLabel } from '@core/format';
import { useSpokenText } from '@platform/accessibility/useSpokenText';
import { Drawer } from '@ui';

import { BenefitNlpFilter } from './BenefitNlpFilter';
import { type RefineProps, useBenefitsNlpRefine } from './useBenefitsNlpRefine';

export function BenefitsNlpRefine({
  onRequestClose,
  visible,
  ...props
}: RefineProps & { onRequestClose: () => void; visible: boolean }) {
  const { content, modifiedFilters, onApplyPress, resultsCount, ...panel } = useBenefitsNlpRefine(props);
  // One text serves as button title and as spoken message. The comparison below goes by identity:
  // while the hook returns the very array that was passed in, the spoken text is empty.
  const title = formatLabel(content.searchResultFilterButton, { resultsCount });
  // The button stands far below the choices.
  useSpokenText(modifiedFilters === props.selectedFilters ? '' : title);
  return (
    <Drawer
      showFullScreen
      buttons={[{ onPress: onApplyPress, testID: 'benefitsNlp.refine.button.applySelections', title }]}
      onRequestClose={onRequestClose}
      title={content.searchResultFilterDrawerTitle}
      visible={visible}
    >
      <BenefitNlpFilter {...panel} filterGroups={modifiedFilters} />
    </Drawer>
  );
}

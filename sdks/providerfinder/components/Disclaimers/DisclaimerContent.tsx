/*
 * Renders the disclaimers that belong to an answer, either in full inside a scroll view or as a
 * short beginning of the first one. The partial view does not scroll by itself, so it can sit
 * within other content.
 */
import { ContentRenderer, ScrollView } from '@ui';

import type { DisclaimerInputs } from '../../navigation/routes';
import { useDisclaimerContent } from './useDisclaimerContent';

const PARTIAL_LINES = 5;

interface DisclaimerContentProps extends DisclaimerInputs {
  /** Hears whether there is more to read than the partial view shows. */
  overrideDisclaimerLinkVisibility?: (isCut: boolean) => void;
}

export function DisclaimerContent({ overrideDisclaimerLinkVisibility, ...inputs }: DisclaimerContentProps) {
  const { disclaimers, styles } = useDisclaimerContent(inputs);
  const looks = { container: styles.container, text: styles.textMarginReset };

  if (inputs.viewPartial) {
    // Only the first disclaimer is previewed, cut at five lines; with no disclaimers nothing is
    // drawn.
    const [first] = disclaimers;
    return first ? (
      <ContentRenderer
        content={first.content}
        noScrollView
        numberOfLines={PARTIAL_LINES}
        onElipsizeChange={overrideDisclaimerLinkVisibility}
        styles={looks}
      />
    ) : null;
  }
  return (
    <ScrollView>
      {disclaimers.map(({ content, id }) => (
        <ContentRenderer key={id} content={content} noScrollView styles={looks} />
      ))}
    </ScrollView>
  );
}

/*
 * Shows the finder's footnotes in a drawer whose visibility the caller owns. The content is
 * rendered without a scroll view of its own, and closing only calls back, so the caller must
 * change showFootNote.
 */
import { ContentRenderer, Drawer } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface FootNotesProps {
  onRequestClose: () => void;
  showFootNote: boolean;
}

/** The sources behind the finder's figures. */
export function FootNotes({ onRequestClose, showFootNote }: FootNotesProps) {
  const { content, styles, testId } = useProviderFinderContext('footNotes');
  return (
    <Drawer onRequestClose={onRequestClose} testID={testId('drawer')} title={content.footNote} visible={showFootNote}>
      <ContentRenderer
        content={content.footNoteContent}
        noScrollView
        styles={{ bulletContainer: styles.footNoteBullets, container: styles.footNotecontainer }}
      />
    </Drawer>
  );
}

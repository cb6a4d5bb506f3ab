import { use, useMemo } from 'react';

import { useHoldBack } from '@core/navigation';
import { InCoveredScreen } from '@platform/windows';

import { ComponentsContext, useContent, type ContentOverrides } from '../../theming/ComponentsContext';
import { Popup } from '../Popup/Popup';

interface UnsavedChangesProps {
  content?: ContentOverrides<'unsavedChanges'>;
  /** Keeps it. The question then comes only if that fails. */
  save?: () => Promise<unknown>;
  /** The screen holds something that leaving would throw away. */
  when: boolean;
}

/** Asks before the member leaves a screen by Back or by a tab. A flow that ends with `popTo` is not held up. */
export function UnsavedChanges({ content: contentOverrides, save, when }: UnsavedChangesProps) {
  const content = useContent('unsavedChanges', contentOverrides);
  const components = use(ComponentsContext);
  const { isCovered, isLeaving, leave, stay } = useHoldBack(when, save);

  // A tab can close the whole flow while a later step lies over this screen.
  const alwaysInView = useMemo(() => ({ ...components, useIsFocused: undefined }), [components]);

  return (
    <ComponentsContext value={alwaysInView}>
      <InCoveredScreen value={isCovered}>
        <Popup
          buttons={[
            { onPress: stay, style: 'cancel', text: content.stay },
            { onPress: leave, testID: 'commonui.unsavedChanges.leave', text: content.leave },
          ]}
          message={content.message}
          onRequestClose={stay}
          title={content.title}
          visible={isLeaving}
        />
      </InCoveredScreen>
    </ComponentsContext>
  );
}

import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { use, useMemo, useState } from 'react';

import { ComponentsContext, useContent, type ContentOverrides } from '../../theming/ComponentsContext';
import { Popup } from '../Popup/Popup';

interface UnsavedChangesProps {
  content?: ContentOverrides<'unsavedChanges'>;
  /** The screen holds something that leaving would throw away. */
  when: boolean;
}

// The end of a flow, and the switch to another member.
const NOT_HELD_UP = ['POP_TO', 'RESET'];

/** Asks before the member leaves a screen by Back or by a tab. A flow that ends with `popTo` is not held up. */
export function UnsavedChanges({ content: contentOverrides, when }: UnsavedChangesProps) {
  const content = useContent('unsavedChanges', contentOverrides);
  const components = use(ComponentsContext);
  const navigation = useNavigation();
  const [leaving, setLeaving] = useState<NavigationAction>();

  usePreventRemove(when, ({ data: { action } }) => {
    if (NOT_HELD_UP.includes(action.type)) navigation.dispatch(action);
    else setLeaving(action);
  });

  // A tab can close the whole flow while a later step lies over this screen.
  const alwaysInView = useMemo(() => ({ ...components, useIsFocused: undefined }), [components]);
  const stay = () => setLeaving(undefined);

  function leave() {
    stay();
    if (leaving) navigation.dispatch(leaving);
  }

  return (
    <ComponentsContext value={alwaysInView}>
      <Popup
        buttons={[
          { onPress: stay, style: 'cancel', text: content.stay },
          { onPress: leave, text: content.leave },
        ]}
        message={content.message}
        onRequestClose={stay}
        title={content.title}
        visible={leaving !== undefined}
      />
    </ComponentsContext>
  );
}

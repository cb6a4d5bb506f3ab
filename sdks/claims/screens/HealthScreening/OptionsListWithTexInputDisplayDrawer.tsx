/*
 * Draws the drawer in which one option is picked or a text of one's own is entered. The draft
 * choice lives in the hook, which also decides whether saving is possible; this component maps it
 * to radios, an input and buttons. The caller controls `visible` and learns the result through the
 * callbacks in `props`.
 */
import { Drawer, Field, Input, Radio } from '@ui';

import { type OptionsDrawerOptions, useOptionsListWithTexInputDisplayDrawer } from './useOptionsListDrawer';

interface OptionsDrawerProps extends OptionsDrawerOptions {
  baseTestID: string;
  otherOptionError: string;
  visible: boolean;
}

/** A list of options whose last one asks for a text. */
export function OptionsListWithTexInputDisplayDrawer({
  baseTestID,
  otherOptionError,
  visible,
  ...props
}: OptionsDrawerProps) {
  const { content, ...drawer } = useOptionsListWithTexInputDisplayDrawer(props);
  const { options, otherOptionPlaceholder, title } = props.drawerContent;
  // Shared by both radio lists, so they act as one group: choosing in either one replaces the
  // single selected value.
  const radio = { onValueChange: drawer.onOptionChange, value: drawer.selectedValue };

  // The error appears only once the hook reports a touched field without text, not as soon as the
  // option is chosen.
  const otherInput = (
    <Field
      accessibilityLabel={otherOptionPlaceholder}
      errorMessage={drawer.isOtherTextMissing ? otherOptionError : undefined}
      testID={`${baseTestID}.otherOption`}
    >
      <Input {...drawer.otherText} placeholder={otherOptionPlaceholder} returnKeyType="done" />
    </Field>
  );

  // The last option's label doubles as its value, which is how the hook recognises it. The close
  // icon has its own handler because it is tracked apart from Cancel.
  return (
    <Drawer
      buttons={[
        {
          disabled: drawer.disableSaveButton,
          onPress: drawer.onOptionSavePress,
          testID: `${baseTestID}.save`,
          title: content.save,
        },
        { inverted: true, onPress: drawer.onCancelPress, testID: `${baseTestID}.cancel`, title: content.cancel },
      ]}
      onRequestClose={drawer.onCloseIconPress}
      title={title}
      visible={visible}
    >
      <Radio {...radio} accessibilityLabel={title} items={options} />
      <Radio
        {...radio}
        accessibilityLabel={content.otherOption}
        items={[{ children: otherInput, label: content.otherOption, value: content.otherOption }]}
        noLineBreak={drawer.isOther}
      />
    </Drawer>
  );
}

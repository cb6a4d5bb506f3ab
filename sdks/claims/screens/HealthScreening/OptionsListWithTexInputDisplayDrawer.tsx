import { useState } from 'react';

import { Drawer, Field, Input, Radio } from '@ui';

import { useScopedClaimsContext } from '../../ClaimsContext';

interface OptionsDrawerProps {
  analyticTags: Record<'cancelButton' | 'closeIcon' | 'saveButton', string>;
  baseTestID: string;
  drawerContent: { options: { label: string; value: string }[]; otherOptionPlaceholder: string; title: string };
  onRequestClose: () => void;
  onSavePress: (value: string) => void;
  otherOptionError: string;
  /** A listed option's value, the member's own text, or empty. */
  selectedOption: string;
  visible: boolean;
}

interface Selection {
  isTouched?: boolean;
  otherText: string;
  value: string;
}

/** A list of options whose last one asks for a text. */
export function OptionsListWithTexInputDisplayDrawer(props: OptionsDrawerProps) {
  const { analyticTags, baseTestID, drawerContent, selectedOption } = props;
  const { content, metrics } = useScopedClaimsContext('optionsListDrawer');
  const [unsaved, setUnsaved] = useState<Selection>();

  const isOwnText = selectedOption !== '' && !drawerContent.options.some(({ value }) => value === selectedOption);
  const saved = isOwnText
    ? { otherText: selectedOption, value: content.otherOption }
    : { otherText: '', value: selectedOption };
  const selection: Selection = unsaved ?? saved;
  const result = selection.value === content.otherOption ? selection.otherText.trim() : selection.value;

  const finish = (tag: string, report: () => void) => () => {
    metrics.trackAction(tag);
    report();
    setUnsaved(undefined);
  };

  const radio = { onValueChange: (value: string) => setUnsaved({ otherText: '', value }), value: selection.value };
  const otherInput = (
    <Field
      accessibilityLabel={drawerContent.otherOptionPlaceholder}
      errorMessage={selection.isTouched && !result ? props.otherOptionError : undefined}
      testID={`${baseTestID}.otherOption`}
    >
      <Input
        onBlur={() => setUnsaved((latest) => latest && { ...latest, isTouched: true })}
        onChangeText={(otherText) => setUnsaved({ ...selection, otherText })}
        placeholder={drawerContent.otherOptionPlaceholder}
        returnKeyType="done"
        value={selection.otherText}
      />
    </Field>
  );

  return (
    <Drawer
      buttons={[
        {
          disabled: !result,
          onPress: finish(analyticTags.saveButton, () => props.onSavePress(result)),
          testID: `${baseTestID}.save`,
          title: content.save,
        },
        {
          inverted: true,
          onPress: finish(analyticTags.cancelButton, props.onRequestClose),
          testID: `${baseTestID}.cancel`,
          title: content.cancel,
        },
      ]}
      onRequestClose={finish(analyticTags.closeIcon, props.onRequestClose)}
      title={drawerContent.title}
      visible={props.visible}
    >
      <Radio {...radio} accessibilityLabel={drawerContent.title} items={drawerContent.options} />
      <Radio
        {...radio}
        accessibilityLabel={content.otherOption}
        items={[{ children: otherInput, label: content.otherOption, value: content.otherOption }]}
        noLineBreak={selection.value === content.otherOption}
      />
    </Drawer>
  );
}

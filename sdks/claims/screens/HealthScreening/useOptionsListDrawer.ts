/*
 * Manages the drawer's choice as a draft over the saved option. Until something changes, the saved
 * option is shown; edits go to `unsaved`, and saving, cancelling or closing reports to the caller
 * and drops the draft.
 */
import { useState } from 'react';

import { useClaimsContext } from '../../ClaimsContext';

export interface OptionsDrawerOptions {
  analyticTags: Record<'cancelButton' | 'closeIcon' | 'saveButton', string>;
  drawerContent: { options: { label: string; value: string }[]; otherOptionPlaceholder: string; title: string };
  onRequestClose: () => void;
  onSavePress: (value: string) => void;
  /** A listed option's value, the member's own text, or empty. */
  selectedOption: string;
}

interface Choice {
  isTouched?: boolean;
  otherText: string;
  value: string;
}

export function useOptionsListWithTexInputDisplayDrawer({
  analyticTags,
  drawerContent,
  onRequestClose,
  onSavePress,
  selectedOption,
}: OptionsDrawerOptions) {
  const { content, metrics } = useClaimsContext('optionsListDrawer');
  const [unsaved, setUnsaved] = useState<Choice>();

  // A non-empty value that is not among the options must be the member's own text, so it selects
  // the last option and fills the input.
  const isOwnText = selectedOption !== '' && !drawerContent.options.some(({ value }) => value === selectedOption);
  const saved = isOwnText
    ? { otherText: selectedOption, value: content.otherOption }
    : { otherText: '', value: selectedOption };
  const choice: Choice = unsaved ?? saved;
  const isOther = choice.value === content.otherOption;
  // Spaces alone trim to an empty result, which disables saving; " blood test " is saved as "blood
  // test".
  const result = isOther ? choice.otherText.trim() : choice.value;

  // Clearing the draft makes the next opening start from the saved option, not from abandoned
  // edits.
  const finish = (tag: string, report: () => void) => () => {
    metrics.trackAction(tag);
    report();
    setUnsaved(undefined);
  };

  return {
    content,
    disableSaveButton: !result,
    isOther,
    isOtherTextMissing: choice.isTouched === true && !result,
    onCancelPress: finish(analyticTags.cancelButton, onRequestClose),
    onCloseIconPress: finish(analyticTags.closeIcon, onRequestClose),
    // Picking an option drops any typed text and `isTouched`, so the error doesn't show at once.
    onOptionChange: (value: string) => setUnsaved({ otherText: '', value }),
    onOptionSavePress: finish(analyticTags.saveButton, () => onSavePress(result)),
    otherText: {
      // Without a draft there is nothing to mark, and undefined stays undefined.
      onBlur: () => setUnsaved((latest) => latest && { ...latest, isTouched: true }),
      // Spreads `choice`, not `unsaved`, so the first edit of a saved text keeps its selected
      // option.
      onChangeText: (otherText: string) => setUnsaved({ ...choice, otherText }),
      value: choice.otherText,
    },
    selectedValue: choice.value,
  };
}

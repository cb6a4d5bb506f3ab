/*
 * Asks for one entry in a dialog that has a form of its own, apart from the form of the page. The
 * group's questions find that form, its conditions and its scrolling through the providers around
 * them. Saving validates first, then either hands the finished entry to the caller or scrolls to a
 * question that is wrong. Nothing reaches the page's answers before that.
 */
import { Dialog } from '@microapps/ui';
import { type ComponentRef, useCallback, useMemo, useRef } from 'react';
import { FormProvider } from 'react-hook-form';
import { type HostInstance, type ScrollView, View } from 'react-native';

import { getAnswerField } from '@core/utils';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import { useAnswers } from '../answers/useAnswers';
import { type Answers, ConditionalFieldsContext } from '../answers/visibility';
import { RegularGroupContent } from '../groups/RegularGroupContent';
import type { NormalizedGroup } from '../model/types';
import { QuestionnaireFieldContext, useQuestionnaireFieldContext } from '../QuestionnaireFieldContext';
import { useQuestionnaireScroll } from '../useQuestionnaireScroll';

interface EntryDialogProps {
  group: NormalizedGroup;
  /**
   * Gets the shown answers keyed by plain question id, as the entry display reads them. The caller
   * has to close the dialog.
   */
  onAdd: (entry: Answers) => void;
  onDismiss: () => void;
}

/** Asks the questions of one entry. */
export function EntryDialog({ group, onAdd, onDismiss }: EntryDialogProps) {
  const { content } = useClaimsMicroappContext('repeatableGroup');
  const { onActionsheetOpen } = useQuestionnaireFieldContext();
  // useAnswers leaves repeating groups out of its default values, so the group is passed as a
  // plain one here. The memo keeps the array the same between renders, or the schema would be
  // built anew each time.
  const { conditionalFields, form, readAnswers } = useAnswers(
    useMemo(() => [{ ...group, isRepeating: false }], [group]),
  );

  const anchor = useRef<HostInstance>(null);
  const body = useRef<ComponentRef<typeof ScrollView>>(null);
  const onFieldScroll = useCallback((y: number) => body.current?.scrollTo({ animated: true, y }), []);
  const { registerFieldRef, scrollFieldIntoView } = useQuestionnaireScroll({ onFieldScroll, scrollAnchorRef: anchor });
  // Fields register with the dialog's own scrolling instead of the page's, while opening an action
  // sheet is still reported to the page.
  const fieldContext = useMemo(() => ({ onActionsheetOpen, registerFieldRef }), [onActionsheetOpen, registerFieldRef]);

  async function add(): Promise<void> {
    if (await form.trigger()) {
      onAdd(readAnswers());
      return;
    }
    // Takes the first shown question with an error. Hidden ones are not among these keys, so the
    // dialog never tries to scroll to a field that is not there.
    const wrong = Object.keys(readAnswers()).find((id) => form.getFieldState(getAnswerField(id)).error);
    if (wrong) scrollFieldIntoView(wrong);
  }
  return (
    <Dialog
      actions={[
        { label: content.cancel, onPress: onDismiss },
        { label: content.save, onPress: () => void add(), testID: 'entryDialog-save' },
      ]}
      onDismiss={onDismiss}
      scrollRef={body}
      testID="entryDialog"
      title={group.modalTitle ?? group.title}
      visible
    >
      <QuestionnaireFieldContext value={fieldContext}>
        <FormProvider {...form}>
          <View ref={anchor}>
            <ConditionalFieldsContext value={conditionalFields}>
              <RegularGroupContent group={group} />
            </ConditionalFieldsContext>
          </View>
        </FormProvider>
      </QuestionnaireFieldContext>
    </Dialog>
  );
}

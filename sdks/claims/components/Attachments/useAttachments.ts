import { useRef, useState } from 'react';
import type { HostInstance } from 'react-native';

import { requestAccessPermission } from '@core/device';
import {
  documentPermissionMap,
  documentPicker,
  type DocumentUploadCategories,
  FileCopyError,
  isDocumentPickerError,
  type PickedFile,
} from '@core/files';
import { useStepValue } from '@core/forms';
import { useAccessibility, useFocusAfterRemoval } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { steps } from '../../utils/formSteps';

/** Marks both files of a pair that has the same name and size. */
function validateAttachment(list: PickedFile[]): PickedFile[] {
  return list.map((file) => {
    const hasTwin = list.some(({ id, name, size }) => id !== file.id && name === file.name && size === file.size);
    return { ...file, copyError: hasTwin ? FileCopyError.DUPLICATE : undefined };
  });
}

const NO_FILES: PickedFile[] = [];

/** The files that a member attaches to the claim. `AttachFile` draws them. */
export function useAttachments() {
  const { form, totalUploadSizeLimit } = useClaimsContextOnly().state;
  const { setAccessibilityFocus } = useAccessibility();
  const [picked, setPicked] = useStepValue(steps.attachments, form, NO_FILES);
  const { emptyRef, listRef } = useFocusAfterRemoval(picked.length);
  const outcomeRef = useRef<HostInstance>(null);
  const [justAdded, setJustAdded] = useState<PickedFile[]>([]);
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);
  const [problem, setProblem] = useState<'permissionDenied' | 'selectionFailed'>();

  const files = validateAttachment(picked);
  const isTooLarge = files.reduce((total, { size = 0 }) => total + size, 0) > totalUploadSizeLimit;

  async function onSelectFilePress(category: DocumentUploadCategories) {
    const isGranted = await requestAccessPermission(documentPermissionMap[category]);
    setIsDrawerVisible(false);
    setProblem(isGranted ? undefined : 'permissionDenied');
    if (!isGranted) return;
    try {
      const added = await documentPicker(category, { pickMultiple: true });
      if (added.length === 0) return;
      setPicked([...(steps.attachments.read(form) ?? []), ...added]);
      form.hasAnswers.next(true);
      setJustAdded(added);
      setAccessibilityFocus(outcomeRef);
    } catch (error) {
      if (isDocumentPickerError(error)) setProblem('selectionFailed');
    }
  }

  return {
    /** There is a file, none is there twice, and together they are within the limit. */
    canUpload: files.length > 0 && !isTooLarge && !files.some(({ copyError }) => copyError),
    clearConfirmation: () => setJustAdded([]),
    dismissProblem: () => setProblem(undefined),
    emptyRef,
    files,
    isDrawerVisible,
    isTooLarge,
    justAdded,
    listRef,
    onRemovePress(file: PickedFile) {
      setPicked(picked.filter(({ id }) => id !== file.id));
      setJustAdded([]);
    },
    onSelectFilePress,
    /** Of the alert that tells what became of the files just added. */
    outcomeRef,
    problem,
    setIsDrawerVisible,
  };
}

export type Attachments = ReturnType<typeof useAttachments>;

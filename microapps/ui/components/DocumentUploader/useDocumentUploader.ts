import { type PickedDocument, PickerPermissionError, useDocumentPicker, useImagePicker } from '@microapps/runtime';
import { useEffect, useRef, useState } from 'react';

import { addFiles, type FileValidationError, sumOfSizes } from './checkFiles';
import type { SourceAction, SourceHandler, UploadedFile } from './types';

export interface DocumentUploaderOptions {
  /** MIME types. */
  allowedTypes?: readonly string[];
  /** For each file, and for all of them together. */
  maxFileSizeBytes?: number;
  /** Asks the screen to show the choice of sources. Without it, a document is picked. */
  onActionsheetOpen?: (handler: SourceHandler) => void;
  /** Told why a source could not be used, other than for a missing permission. */
  onError?: (error: unknown) => void;
  onFilesChange: (files: UploadedFile[]) => void;
  /** How many files one pick may bring; 0 for any number. */
  selectionLimit?: number;
  value: readonly UploadedFile[];
}

const ANY_TYPE = ['*/*'];

export function useDocumentUploader({
  allowedTypes,
  maxFileSizeBytes,
  onActionsheetOpen,
  onError,
  onFilesChange,
  selectionLimit = 0,
  value,
}: DocumentUploaderOptions) {
  const documentPicker = useDocumentPicker();
  const imagePicker = useImagePicker();
  const [validationErrorType, setValidationErrorType] = useState<FileValidationError>();
  const [permissionError, setPermissionError] = useState<PickerPermissionError>();
  const lastAction = useRef<SourceAction>('document');

  // A picker can stay open while the list changes.
  const files = useRef(value);
  useEffect(() => {
    files.current = value;
  }, [value]);

  const multiple = selectionLimit !== 1;
  const open: Record<SourceAction, () => Promise<PickedDocument[]>> = {
    camera: () => imagePicker.takePhoto(),
    document: () => documentPicker.pickDocuments({ multiple, types: [...(allowedTypes ?? ANY_TYPE)] }),
    gallery: () => imagePicker.pickPhotos({ multiple }),
  };

  const runAction: SourceHandler = async (action) => {
    lastAction.current = action;
    setPermissionError(undefined);
    setValidationErrorType(undefined);
    try {
      const picked = await open[action]();
      const stamp = Date.now().toString(36);
      const chosen = picked
        .slice(0, selectionLimit || undefined)
        .map((file, index) => ({ ...file, id: `${stamp}-${index}` }));
      const result = addFiles(files.current, chosen, { allowedTypes, maxFileSizeBytes });
      setValidationErrorType(result.error);
      if (result.files.length > files.current.length) onFilesChange(result.files);
    } catch (error) {
      if (error instanceof PickerPermissionError) setPermissionError(error);
      else onError?.(error);
    }
  };

  return {
    clearPermissionError: () => setPermissionError(undefined),
    clearValidationError: () => setValidationErrorType(undefined),
    currentTotalSizeBytes: sumOfSizes(value),
    files: value,
    handleDropZonePress: () => (onActionsheetOpen ? onActionsheetOpen(runAction) : void runAction('document')),
    handleFileRemove: (id: string) => onFilesChange(value.filter((file) => file.id !== id)),
    permissionError,
    retryLastAction: () => void runAction(lastAction.current),
    validationErrorType,
  };
}

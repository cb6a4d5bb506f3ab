import { useRef } from 'react';
import type { HostInstance } from 'react-native';

import { openAppSettings } from '@core/device/links';
import { formatBytes, formatLabel } from '@core/format';
import { focusSoon } from '@platform/accessibility/focusSoon';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { useSpokenText } from '@platform/accessibility/useSpokenText';

import { formatLabelJsx, useComponentsContent } from '../../content';
import { useComponentsTheme } from '../../theme';
import { Alert } from '../Alert/Alert';
import { Text } from '../Text/Text';
import { TextLink } from '../TextLink/TextLink';
import { TextList } from '../TextList/TextList';
import { DropZone } from './DropZone';
import { FilesList } from './FilesList';
import { type DocumentUploaderOptions, useDocumentUploader } from './useDocumentUploader';

export interface DocumentUploaderProps extends DocumentUploaderOptions {
  disabled?: boolean;
  /** Hints below the drop zone. */
  info?: readonly string[];
  testId: string;
}

const messages = {
  fileTooLarge: 'fileTooLargeError',
  invalidFileType: 'invalidFileTypeError',
  totalSizeExceeded: 'totalSizeExceededError',
} as const;

/** Attaches files to a form. It hands them to its caller and sends nothing. */
export function DocumentUploader({ disabled = false, info = [], testId, ...options }: DocumentUploaderProps) {
  const { dimensions } = useComponentsTheme();
  const content = useComponentsContent('documentUploader');
  const { header } = useComponentsContent('filesList');
  const errors = useComponentsContent('screenError');
  const uploader = useDocumentUploader(options);
  const { currentTotalSizeBytes, files, validationErrorType } = uploader;
  const limit = options.maxFileSizeBytes;
  const maxSize = limit === undefined ? '' : formatBytes(limit, 0);

  // A picked file appears behind a window that closes.
  useSpokenText(files.length > 0 ? `${header}: ${files.map(({ name }) => name).join(', ')}` : '');

  const container = useRef<HostInstance>(null);
  function removeFile(id: string): void {
    uploader.handleFileRemove(id);
    // The file takes the screen reader's place with it.
    focusSoon(container);
  }

  return (
    <FocusTarget ref={container} style={{ gap: dimensions['Spacings/2'] }} testID={testId}>
      {uploader.permissionError && (
        <Alert
          onClose={uploader.clearPermissionError}
          onRetry={uploader.retryLastAction}
          testID={`${testId}-permissionAlert`}
        >
          <Text>
            {`${errors.permissionDeniedMessage} `}
            <TextLink label={content.goToSettingsLink} onPress={openAppSettings} />
          </Text>
        </Alert>
      )}
      <DropZone disabled={disabled} onButtonPress={uploader.handleDropZonePress} testID={`${testId}-dropZone`} />
      {validationErrorType && (
        <Alert onClose={uploader.clearValidationError} testID={`${testId}-errorAlert`} type="error">
          <Text color="Schemes/Error" testID={`${testId}-errorAlertMessage`}>
            {formatLabelJsx(errors[messages[validationErrorType]], { maxUploadSize: maxSize })}
          </Text>
        </Alert>
      )}
      {info.length > 0 && (
        <TextList accessibilityLabels={info} testID={`${testId}-infoList`}>
          {info}
        </TextList>
      )}
      {maxSize && currentTotalSizeBytes > 0 ? (
        <Text testID={`${testId}-currentSize`} variant="bodySmall">
          {formatLabel(content.currentTotalSize, { currentSize: formatBytes(currentTotalSizeBytes, 1), maxSize })}
        </Text>
      ) : null}
      <FilesList files={files} onFileRemove={removeFile} testID={`${testId}-filesList`} />
    </FocusTarget>
  );
}

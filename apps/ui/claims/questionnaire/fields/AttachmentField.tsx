/*
 * Lets a member attach files to a question and passes the field's limits on to the uploader. The
 * files themselves live in the form's value, while a failure to pick one is kept here, since it is
 * no fault of the answer.
 */
import { DocumentUploader } from '@microapps/ui';
import { FileSizeUnit } from '@models/lib/common';
import { useState } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import { useQuestionnaireFieldContext } from '../QuestionnaireFieldContext';
import { FieldError, FieldLabel } from './FieldTexts';
import { readFiles } from './readAnswer';
import type { FieldInputProps } from './useDynamicField';

const BYTES: Partial<Record<string, number>> = {
  [FileSizeUnit.KB]: 1024,
  [FileSizeUnit.MB]: 1024 ** 2,
  [FileSizeUnit.GB]: 1024 ** 3,
};

export function AttachmentField({ errorMessage, field, onChange, testId, value }: FieldInputProps) {
  const { content, logger, styles } = useClaimsMicroappContext('attachmentField');
  const { onActionsheetOpen } = useQuestionnaireFieldContext();
  // While this is set, its message takes the place of the validation error. The next change of the
  // files clears it.
  const [hasFailed, setHasFailed] = useState(false);
  const { allowedMimeTypes, maxFileSize, maxFileSizeUnit = '' } = field.validation;
  // A limit of 5 with the unit MB becomes 5 * 1048576 = 5242880 bytes. If the unit is absent or
  // not in the table this is undefined, and the uploader is given no size limit.
  const bytes = BYTES[maxFileSizeUnit.toUpperCase()];
  return (
    <View aria-label={field.label} role="group" style={styles.container}>
      <FieldLabel field={field} />
      <DocumentUploader
        allowedTypes={allowedMimeTypes}
        info={field.subValue?.valueStrings}
        maxFileSizeBytes={maxFileSize && bytes ? maxFileSize * bytes : undefined}
        onActionsheetOpen={onActionsheetOpen}
        onError={(error) => {
          logger.error('A file could not be picked', { error });
          setHasFailed(true);
        }}
        onFilesChange={(files) => {
          setHasFailed(false);
          onChange(files);
        }}
        testId={testId}
        value={readFiles(value)}
      />
      <FieldError message={hasFailed ? content.pickFailed : errorMessage} />
    </View>
  );
}

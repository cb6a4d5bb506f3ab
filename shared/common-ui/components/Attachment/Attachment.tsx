/*
 * Shows a file as a row with its icon, name, optional subtitle and upload progress, and an error
 * text below. The file block is built once, then wrapped in a Touchable if the name can be pressed
 * and in a plain View if not. The spinner of a download and the icon button share one place at the
 * end of the row, so they don't appear together.
 */
import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { FileIcon } from '../../icons/drawings';
import { useComponentContext } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { template } from '../../utils/template';
import { LoadingIndicator } from '../LoadingIndicator/LoadingIndicator';
import { ProgressBar } from '../ProgressBar/ProgressBar';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { attachmentVariants } from './attachmentStyles';

interface AttachmentProps {
  /** Of the icon button; "Remove <file name>" unless given. */
  accessibilityLabel?: string;
  /**
   * An empty string counts as no error, for the colors as well as for the text.
   */
  errorMessage?: string;
  inverted?: boolean;
  /** The file name. */
  label: string;
  /** A download is running. */
  loading?: boolean;
  /**
   * Without it there is no icon button. During `loading` the spinner stands in for the button, so
   * this can't be called then.
   */
  onIconPress?: () => void;
  onLabelPress?: () => void;
  /** Of the upload, from 0 to 1. */
  progress?: number;
  /** Of the name that can be pressed. */
  ref?: Ref<HostInstance>;
  styles?: StyleOverrides<'attachment'>;
  subtitle?: string;
  testID?: string;
  /**
   * Shows the progress bar; `progress` has no effect without it.
   */
  uploading?: boolean;
}

export function Attachment({
  accessibilityLabel,
  errorMessage,
  inverted,
  label,
  loading,
  onIconPress,
  onLabelPress,
  progress = 0,
  ref,
  styles: overrides,
  subtitle,
  testID,
  uploading,
}: AttachmentProps) {
  const { content, styles: sheet } = useComponentContext('attachment', overrides);
  // The two flags are independent, so a file can be inverted and in error at once.
  const styles = applyLayers(sheet, {
    params: { error: Boolean(errorMessage), inverted },
    variants: attachmentVariants,
  });

  // The progress bar sits in the text column, so it is as wide as the name's column and not the
  // whole row.
  const file = (
    <>
      <FileIcon style={styles.fileIcon} />
      <View style={styles.textContainer}>
        <Text h5 styles={styles.label}>
          {label}
        </Text>
        {subtitle ? (
          <Text caption styles={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
        {uploading && (
          <ProgressBar
            accessibilityLabel={content.uploadingAccessibilityLabel}
            progress={progress}
            size="small"
            styles={styles.progressBar}
          />
        )}
      </View>
    </>
  );

  // The name can't be pressed while a download runs. The spinner's box has the same style as the
  // icon button, so the name keeps its width when one replaces the other. The button's test ID
  // derives from the row's: `file` gives `file.icon`, and without one the button has none either.
  // The error text is a polite live region, so a message that appears later is announced without
  // interrupting speech.
  return (
    <View style={styles.container} testID={testID}>
      <View style={styles.row}>
        {onLabelPress ? (
          <Touchable ref={ref} disabled={loading} onPress={onLabelPress} style={styles.labelContainer}>
            {file}
          </Touchable>
        ) : (
          <View style={styles.labelContainer}>{file}</View>
        )}
        {loading && (
          <View style={styles.iconButton}>
            <LoadingIndicator darkBackground={inverted} />
          </View>
        )}
        {!loading && onIconPress && (
          <Touchable
            aria-label={accessibilityLabel ?? template(content.removeAccessibilityLabel, { label })}
            onPress={onIconPress}
            style={styles.iconButton}
            testID={testID && `${testID}.icon`}
          >
            <styles.RightIcon style={styles.rightIcon} />
          </Touchable>
        )}
      </View>
      {errorMessage ? (
        <Text aria-live="polite" caption role="alert" styles={styles.errorText}>
          {errorMessage}
        </Text>
      ) : null}
    </View>
  );
}

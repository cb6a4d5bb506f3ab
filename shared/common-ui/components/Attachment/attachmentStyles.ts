/*
 * Builds the attachment's sheet from the theme: a base look, plus an error and an inverted layer
 * that change colors only. Sizes and spacing therefore stay the same in every state. Attachment
 * passes the variant list to applyLayers together with its flags.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { CloseIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides, TextPart } from '../../theming/types';
import type { ProgressBarSheet } from '../ProgressBar/progressBarStyles';

/**
 * Both layers color the same parts, so for a file that is inverted and in error the order of
 * application decides.
 */
export const attachmentVariants = ['inverted', 'error'] as const;

type AttachmentSheet = Layered<
  Record<'container' | 'iconButton' | 'labelContainer' | 'row' | 'textContainer', ViewStyle> &
    Record<'errorText' | 'label' | 'subtitle', TextPart> & {
      RightIcon: IconComponent;
      fileIcon: IconStyle;
      /**
       * Not the style of a view here: Attachment hands it on to ProgressBar as overrides.
       */
      progressBar: Overrides<ProgressBarSheet>;
      rightIcon: IconStyle;
    },
  (typeof attachmentVariants)[number]
>;

export function makeAttachmentStyles({ attachment: colors }: ComponentsColors): { attachment: AttachmentSheet } {
  // One color serves the icons and the texts alike on the inverted background.
  const onDark = { color: colors.inverted.label };
  // A long name stays on one line and is cut in the middle, so its beginning and its extension
  // remain readable. The error layer repeats the base background of the row, which makes a
  // difference only over `inverted`. The row's height is a minimum, so a subtitle or a progress
  // bar can make it grow.
  return {
    attachment: {
      RightIcon: CloseIcon,
      container: { marginBottom: spacing.u10 },
      errorText: { color: colors.error.rightIcon, marginTop: spacing.u5 },
      fileIcon: { ...square(24), color: colors.subtitle },
      iconButton: { ...centered, height: MIN_TOUCH_TARGET, width: MIN_TOUCH_TARGET },
      label: { color: colors.label, ellipsizeMode: 'middle', numberOfLines: 1 },
      labelContainer: {
        alignItems: 'center',
        columnGap: spacing.u10,
        flex: 1,
        flexDirection: 'row',
        minHeight: scaled(56),
        padding: spacing.u10,
      },
      progressBar: { container: { marginBottom: 0, marginTop: scaled(4) } },
      rightIcon: { ...square(20), color: colors.rightIcon },
      row: {
        alignItems: 'center',
        backgroundColor: colors.background,
        borderRadius: spacing.u10,
        flexDirection: 'row',
        paddingRight: spacing.u5,
      },
      subtitle: { color: colors.subtitle },
      textContainer: { flex: 1, rowGap: 2 },
      error: {
        fileIcon: { color: colors.error.rightIcon },
        label: { color: colors.error.label },
        rightIcon: { color: colors.error.rightIcon },
        row: { backgroundColor: colors.background },
        subtitle: { color: colors.error.subtitle },
      },
      inverted: {
        fileIcon: onDark,
        label: onDark,
        rightIcon: onDark,
        row: { backgroundColor: colors.inverted.background },
        subtitle: onDark,
      },
    },
  };
}

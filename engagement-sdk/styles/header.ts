/*
 * Builds the sheet of the screen header: a row at least 44 high whose title takes the width left
 * by the buttons, with an image placed behind or over it, outside the layout flow.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import type { SdkColors } from './colors';

/**
 * The image has a type of its own because resizeMode is no view style.
 */
type HeaderSheet = Record<
  'buttonContainer' | 'contentContainer' | 'leftButton' | 'rightButton' | 'transparent' | 'wrapper',
  ViewStyle
> & { imageContainer: ImageStyle; title: TextStyle };

export const defaultStyles = ({ common }: SdkColors): HeaderSheet => ({
  buttonContainer: { minWidth: 57 },
  contentContainer: { alignItems: 'center', flexDirection: 'row', minHeight: 44 },
  imageContainer: {
    height: 46,
    justifyContent: 'flex-end',
    position: 'absolute',
    resizeMode: 'contain',
    top: 0,
    width: '100%',
  },
  leftButton: { paddingHorizontal: 20 },
  rightButton: { alignItems: 'flex-end', paddingHorizontal: 20 },
  title: { color: common.header.title, flexGrow: 1, flexShrink: 1, textAlign: 'center' },
  transparent: { backgroundColor: 'transparent' },
  wrapper: { backgroundColor: common.header.backgroundColor },
});

import { defaultStyles, getSdkColors, type SdkColors, type SdkStyles } from '../styles';

export interface SdkLook {
  colors: SdkColors;
  styles: SdkStyles;
}

let last: { headerColor?: string; look: SdkLook } | undefined;

/** The colors and sheets for a brand. The holder and the feature's context share the one tree. */
export function sdkLook(headerColor?: string): SdkLook {
  if (!last || last.headerColor !== headerColor) {
    const colors = getSdkColors(headerColor);
    last = { headerColor, look: { colors, styles: defaultStyles(colors) } };
  }
  return last.look;
}

import { useFontFaces } from '@platform/fonts';
import { colors, defaultComponentsColors, FontFamily, makeStyles, type ComponentsColors } from '@ui';

const PURPLE = colors.ACCENT_511284;

export function brandStyles(brand: string | null) {
  const recoloured: ComponentsColors = JSON.parse(
    JSON.stringify(defaultComponentsColors).replaceAll(colors.PRIMARY, PURPLE),
  );
  return makeStyles(
    brand === 'tolva'
      ? { ...recoloured, loadingIndicator: { primary: PURPLE, secondary: colors.ACCENT_CB2A73 } }
      : defaultComponentsColors,
  );
}

export const useAppFonts = () =>
  useFontFaces({
    [FontFamily.ComfortaaBold]: 'displayBold',
    [FontFamily.ComfortaaRegular]: 'displayRegular',
    [FontFamily.SFProDisplayLight]: 'textRegular',
    [FontFamily.SFProDisplayRegular]: 'textRegular',
    [FontFamily.SFProTextRegular]: 'textRegular',
    [FontFamily.SFProTextSemibold]: 'textSemiBold',
  });

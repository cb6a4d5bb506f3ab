export { createTheme } from './createTheme';
export { useStatusBarStyle } from './headers/hooks';
export { loadAppFonts } from './loadAppFonts';
export { mapBrandingToStyles, mapBrandingToTextColors } from './mapBrandingToStyles';

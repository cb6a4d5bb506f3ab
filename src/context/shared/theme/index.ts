export { createTheme } from './createTheme';
export { useStatusBarStyle } from './headers/hooks';
export { mapBrandingToStyles } from './mapBrandingToStyles';
export { useAppFonts } from './useAppFonts';

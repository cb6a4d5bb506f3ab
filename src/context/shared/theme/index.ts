export { mapBrandingToStyles } from './mapBrandingToStyles';
export { useAppFonts } from './useAppFonts';

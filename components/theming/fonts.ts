export { FontWeight } from '@ui';

/** "Roboto" and "System" are the platform's own fonts; the app registers the others. */
export const FontFamily = {
  Roboto: 'Roboto',
  System: 'System',
  ComfortaaBold: 'Comfortaa-Bold',
  ComfortaaSemibold: 'Comfortaa-SemiBold',
  ComfortaaRegular: 'Comfortaa-Regular',
  SFProTextSemibold: 'SFProText-Semibold',
  SFProTextRegular: 'SFProText-Regular',
  SFProDisplaySemibold: 'SFProDisplay-Semibold',
  SFProDisplayLight: 'SFProDisplay-Light',
  SFProDisplayRegular: 'SFProDisplay-Regular',
} as const;

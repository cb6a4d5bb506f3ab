export { type BrandDefinition, type BrandImages, BrandingContext, type BrandingHost } from './BrandingContext';
export { ImageAsset } from './ImageAsset';

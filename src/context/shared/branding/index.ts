export * from './BrandingContext';
export { ImageAsset } from './ImageAsset';

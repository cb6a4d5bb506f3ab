export * from './CoreFeatures';
export * from './Features';

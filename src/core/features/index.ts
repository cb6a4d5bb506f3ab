export * from './checkAccess';
export * from './CoreFeatures';
export * from './Features';

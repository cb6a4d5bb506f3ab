export { allOf, anyOf, type AuthorizationRule, checkAccess } from './checkAccess';
export { CoreFeatures } from './CoreFeatures';
export { Features } from './Features';

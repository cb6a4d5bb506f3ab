export { safeFileName } from './fileName';
export { getOrigin, isOwnHost } from './hosts';
export { isAllowedLink } from './links';
export { maskSecrets } from './secrets';

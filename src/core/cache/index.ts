export { mappedCache, simpleCache } from './decorators';
export { MappedCache } from './MappedCache';
export { PaginatedCache } from './PaginatedCache';
export { SimpleCache } from './SimpleCache';
export { argumentsKey, isSameContent } from './argumentsKey';

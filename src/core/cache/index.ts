export * from './decorators';
export * from './MappedCache';
export * from './PaginatedCache';
export * from './SimpleCache';
export { isSameContent } from './argumentsKey';

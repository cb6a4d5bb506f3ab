export * from './commonModal';
export * from './Emitter';
export * from './eventBus';
export * from './eventNames';
export * from './routeEmitter';
export * from './showErrorModal';

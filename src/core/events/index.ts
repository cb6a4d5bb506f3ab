export { BehaviorSubject, waitForValue } from './BehaviorSubject';
export {
  type CommonModalButton,
  type CommonModalConfig,
  type CommonModalCustomConfig,
  isCommonModalPresetConfig,
} from './commonModal';
export { Emitter, type Subscription } from './Emitter';
export { eventBus, type LogoutRequest } from './eventBus';
export {
  AppEvent,
  AuthEvent,
  ChatbotEvent,
  CommonModalEvent,
  DebugEvent,
  IDCardEvent,
  MessageCenterEvent,
  NavigationEvent,
  SearchEvent,
} from './eventNames';
export { type RouteChange, routeEmitter, RouteEvent } from './routeEmitter';
export { showErrorModal } from './showErrorModal';

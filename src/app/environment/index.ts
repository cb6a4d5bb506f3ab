export { IS_RELEASE_BUILD } from './build';
export { defaultEnvironment, getInitialEnvironment, setSelectedEnvironment } from './environmentSelection';

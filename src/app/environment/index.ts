export { IS_RELEASE_BUILD } from './build';
export { getInitialEnvironment, setSelectedEnvironment } from './environmentSelection';

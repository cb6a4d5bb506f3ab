import { configure } from '@testing-library/react-native';

import { installFakes } from '../platform/install';
import { viewFakes } from '../platform/views';

installFakes(viewFakes);

// The first render of a file also loads its modules, which takes seconds on a busy machine.
configure({ asyncUtilTimeout: 30_000 });

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () => jest.requireActual('react-native-keyboard-controller/jest'));
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
// The ripple of a pressed button is drawn by native code.
jest.mock('react-native/Libraries/Components/Pressable/useAndroidRippleForView', () => ({
  __esModule: true,
  default: () => null,
}));

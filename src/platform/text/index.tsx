export { Text as NativeText } from 'react-native';

import { useWindowDimensions } from 'react-native';

/** The member's text is so large that columns have to stack, and decoration has to make way for whole words. */
export const useHasLargeText = () => useWindowDimensions().fontScale > 1.3;

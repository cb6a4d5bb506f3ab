import { createContext, use } from 'react';

import { lazyParts } from '@core/utils';

import { defaultContent, type ComponentsContent } from '../content';
import { defaultComponentsColors } from './componentsColors';
import { mergeOnce } from './layers';
import { makeStyles, type ComponentsStyles, type StyleKey, type StyleOverrides } from './makeStyles';
import { NetInfoContext } from './NetInfoContext';
import type { Overrides } from './types';

/** What an alert told the member. */
export interface LoggedMessage {
  componentName?: string;
  level?: string;
  message?: string;
  title?: string;
}

export interface ComponentsContextValue {
  styles: ComponentsStyles;
  content: ComponentsContent;
  /** Colors too light to read, each with the shade that `Text` draws in its place. */
  textColors?: ReadonlyMap<unknown, string>;
  log?: (trace: LoggedMessage) => void;
  useIsFocused?: () => boolean;
  /** Set only in the value that components get outside any provider. */
  default?: boolean;
}

export const ComponentsContext = createContext(
  lazyParts<ComponentsContextValue>({
    content: () => defaultContent,
    default: () => true,
    styles: () => makeStyles(defaultComponentsColors),
  }),
);

export type ContentKey = keyof ComponentsContent;

/** The type of a component's `content` prop. */
export type ContentOverrides<Key extends ContentKey> = Overrides<ComponentsContent[Key]>;

export function useStyles<Key extends StyleKey>(key: Key, overrides?: StyleOverrides<Key>): ComponentsStyles[Key] {
  return mergeOnce(use(ComponentsContext).styles[key], overrides);
}

export function useContent<Key extends ContentKey>(
  key: Key,
  overrides?: ContentOverrides<Key>,
): ComponentsContent[Key] {
  return mergeOnce(use(ComponentsContext).content[key], overrides);
}

/** For a component that has both a sheet and texts. */
export function useComponentContext<Key extends StyleKey & ContentKey>(
  key: Key,
  styleOverrides?: StyleOverrides<Key>,
  contentOverrides?: ContentOverrides<Key>,
) {
  return {
    styles: useStyles(key, styleOverrides),
    content: useContent(key, contentOverrides),
    /** Read it while rendering. Only what does so follows the network. */
    get netInfo() {
      // oxlint-disable-next-line react-hooks/rules-of-hooks -- `use`, unlike a hook, may be called at any point of a render
      return use(NetInfoContext);
    },
  };
}

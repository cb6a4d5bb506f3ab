/*
 * Exports some of the kit's components wrapped in `withUnmask` under their usual names, so a
 * screen picks the wrapped version by its import path.
 */
import { Button as BaseButton } from './components/Button/Button';
import { Field as BaseField } from './components/Field/Field';
import { Link as BaseLink } from './components/Link/Link';
import { NavigationLink as BaseNavigationLink } from './components/NavigationLink/NavigationLink';
import { Tag as BaseTag } from './components/Tag/Tag';
import { Text as BaseText } from './components/Text/Text';
import { withUnmask } from './utils/withUnmask';

/**
 * The string repeats the component's name by hand; keep the two in step when renaming.
 */
export const Button = withUnmask(BaseButton, 'Button');
export const Field = withUnmask(BaseField, 'Field');
export const Link = withUnmask(BaseLink, 'Link');
export const NavigationLink = withUnmask(BaseNavigationLink, 'NavigationLink');
export const Tag = withUnmask(BaseTag, 'Tag');
export const Text = withUnmask(BaseText, 'Text');

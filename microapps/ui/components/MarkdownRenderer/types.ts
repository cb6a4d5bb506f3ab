import type { TypographyKey } from '@models/lib/common/theme';
import type { ReactNode } from 'react';

interface HeadingOverrideProps {
  /** What stands below the heading, up to the next one of its level. */
  children?: ReactNode;
  text: string;
}

export type HeadingOverrides = Partial<
  Record<'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6', (props: HeadingOverrideProps) => ReactNode>
>;

export interface RenderOptions {
  bodyPreset?: TypographyKey;
  /** How many levels smaller the headings are drawn. */
  headerScope?: number;
  /** The heading depths that indent what stands below them. */
  indentationLevels?: readonly number[];
}

export interface RenderContext extends RenderOptions {
  bodyPreset: TypographyKey;
  components: HeadingOverrides;
  onLinkPress?: (url: string) => void;
}

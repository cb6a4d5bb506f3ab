/*
 * Renders a paragraph in which markers give way to pressable links. The text is cut at the
 * markers, each piece is looked up among the links, and a piece without a match is shown as it
 * stands, even if it is a marker.
 */
import type { Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import { BodyCopy } from '../Typography/Typography';

interface ParagraphLink<Data> {
  linkData?: Data;
  tag: string;
  text: string;
}

interface BodyCopyWithLinksProps<Data> {
  links: ParagraphLink<Data>[];
  /**
   * Gets `undefined` when the pressed link carries no data.
   */
  onPressLink: (linkData: Data | undefined) => void;
  styleOverrides?: Overrides<StyleTree['typography']['bodyCopyWithLinks']>;
  /** "tag:terms" in it becomes the link with the tag "terms". */
  text: string;
}

/**
 * The group in the pattern makes `split` keep the markers: "See tag:terms now" becomes "See ",
 * "tag:terms" and " now". A tag ends at the first character that is neither a letter nor a digit.
 */
const MARKER = /(tag:[a-z\d]*)/i;

const selectSheet = ({ typography }: StyleTree) => typography.bodyCopyWithLinks;

export function BodyCopyWithLinks<Data>({ links, onPressLink, styleOverrides, text }: BodyCopyWithLinksProps<Data>) {
  const styles = useStyles(selectSheet, styleOverrides);
  return (
    <BodyCopy styleOverrides={{ bodyCopy: styles.bodyCopy }}>
      {text.split(MARKER).map((piece, index) => {
        // Compares the whole piece, case included, and takes the first link if two share a tag.
        const link = links.find(({ tag }) => piece === `tag:${tag}`);
        // The index serves as key and ends the test id, because the same piece can occur twice.
        return link ? (
          <KitText
            accessibilityLabel={link.text}
            accessibilityRole="link"
            key={index}
            look={styles.bodyLink}
            onPress={() => onPressLink(link.linkData)}
            testID={`${link.text}_${index}`}
          >
            {link.text}
          </KitText>
        ) : (
          <KitText accessibilityRole="text" key={index} testID={`${piece}_${index}`}>
            {piece}
          </KitText>
        );
      })}
    </BodyCopy>
  );
}

import { BodyCopy, FootNote, H4 } from '@components';

import { MarkdownRenderer } from '@ui/markdown';

import { useContent, useStyles } from '../../core/hooks';
import { sprintf } from '../../utils/sprintf';
import type { Article } from '../viewModels/contentViewModels';

/** What an article or the page of a video says. */
export function ArticleText({ article }: { article: Article }) {
  // `textWithHtml` wins where both texts are present; `text` is the fallback, also when the HTML
  // is an empty string.
  const { byline, copyright, subtitle, text, textWithHtml } = article;
  const { byLine } = useContent().healthNews.details;
  const { article: styles } = useStyles().healthNews;
  return (
    <>
      {subtitle ? <H4 styleOverrides={{ h4: styles.articleSubtitle }}>{subtitle}</H4> : null}
      {byline ? <FootNote>{sprintf(byLine, byline)}</FootNote> : null}
      {textWithHtml ? (
        <MarkdownRenderer html={textWithHtml} renderOptions={{ headerScope: 3 }} />
      ) : (
        <BodyCopy>{text}</BodyCopy>
      )}
      {copyright ? <FootNote styleOverrides={{ footNote: styles.copyrightText }}>{copyright}</FootNote> : null}
    </>
  );
}

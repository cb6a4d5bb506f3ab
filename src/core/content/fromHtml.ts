import { DomUtils, ElementType, parseDocument } from 'htmlparser2';
import type { BlockContent, Heading, ListItem, Nodes, PhrasingContent, Root } from 'mdast';

declare module 'mdast' {
  interface Data {
    /** The article that a link names in place of an address. */
    articleId?: string;
    /** Of the element and of those around it. */
    classNames?: readonly string[];
  }
}

type HtmlNode = ReturnType<typeof parseDocument>['children'][number];
type HtmlElement = Extract<HtmlNode, { attribs: unknown }>;

const UNSEEN_TAGS = new Set(
  'button embed head iframe noscript object script select style svg template textarea title'.split(' '),
);
const BOX_TAGS = new Set(
  'article aside body caption dd div dl dt figcaption figure footer header html li main p section table tbody tfoot thead tr'.split(
    ' ',
  ),
);
const HEADING_DEPTHS = new Map<string, Heading['depth']>([
  ['h1', 1],
  ['h2', 2],
  ['h3', 3],
  ['h4', 4],
  ['h5', 5],
  ['h6', 6],
]);

const isElement = (node: HtmlNode): node is HtmlElement => 'attribs' in node;

const classesOf = ({ attribs }: HtmlElement) => attribs.class?.split(/\s+/).filter(Boolean) ?? [];

/** Hands an element's classes on to what becomes of it. */
function withClasses<Content extends Nodes>(element: HtmlElement, nodes: Content[]): Content[] {
  const classNames = classesOf(element);
  if (classNames.length === 0) return nodes;
  return nodes.map((node) => ({
    ...node,
    data: { ...node.data, classNames: [...classNames, ...(node.data?.classNames ?? [])] },
  }));
}

function toPhrasing(node: HtmlNode): PhrasingContent[] {
  if (node.type === ElementType.Text) return [{ type: 'text', value: node.data.replace(/[ \t\r\n]+/g, ' ') }];
  if (!isElement(node) || UNSEEN_TAGS.has(node.name)) return [];
  return withClasses(node, elementToPhrasing(node));
}

function elementToPhrasing(node: HtmlElement): PhrasingContent[] {
  const children = node.children.flatMap(toPhrasing);
  const { alt, 'data-articleid': articleId, href = '', src } = node.attribs;
  switch (node.name) {
    case 'a':
      if (articleId) return [{ children, data: { articleId }, type: 'link', url: href }];
      return href ? [{ children, type: 'link', url: href }] : children;
    case 'b':
    case 'strong':
      return [{ children, type: 'strong' }];
    case 'em':
    case 'i':
      return [{ children, type: 'emphasis' }];
    case 'br':
      return [{ type: 'break' }];
    case 'img':
      return src ? [{ alt, type: 'image', url: src }] : [];
    case 'td':
    case 'th':
      return [...children, { type: 'text', value: ' ' }];
    default:
      return children;
  }
}

/** Drops the white space that a browser would not show at the start and the end of a line. */
function trimLines(run: PhrasingContent[]): PhrasingContent[] {
  const endsLine = (index: number) => (run[index]?.type ?? 'break') === 'break';
  return run.flatMap((node, index): PhrasingContent[] => {
    if (node.type !== 'text') return [node];
    let { value } = node;
    if (endsLine(index - 1)) value = value.trimStart();
    if (endsLine(index + 1)) value = value.trimEnd();
    return value ? [{ ...node, value }] : [];
  });
}

/** The blocks of an element, or nothing for an element that flows within a line. */
function toBlock(element: HtmlElement): BlockContent[] | undefined {
  const { children, name } = element;
  const depth = HEADING_DEPTHS.get(name);
  if (depth) return [{ children: trimLines(children.flatMap(toPhrasing)), depth, type: 'heading' }];
  if (name === 'hr') return [{ type: 'thematicBreak' }];
  if (name === 'pre') return [{ type: 'code', value: DomUtils.textContent(element) }];
  if (name === 'blockquote') return [{ children: toBlocks(children), type: 'blockquote' }];
  if (name === 'ul' || name === 'ol') {
    const items = children
      .filter(isElement)
      .map((item): ListItem => ({ children: toBlocks([item]), type: 'listItem' }));
    return [{ children: items, ordered: name === 'ol', type: 'list' }];
  }
  return BOX_TAGS.has(name) ? toBlocks(children) : undefined;
}

function toBlocks(nodes: HtmlNode[]): BlockContent[] {
  const blocks: BlockContent[] = [];
  let run: PhrasingContent[] = [];
  const endRun = () => {
    const children = trimLines(run);
    if (children.some((child) => child.type !== 'break')) blocks.push({ children, type: 'paragraph' });
    run = [];
  };

  for (const node of nodes) {
    const block = isElement(node) ? toBlock(node) : undefined;
    if (block && isElement(node)) {
      endRun();
      blocks.push(...withClasses(node, block));
    } else {
      run.push(...toPhrasing(node));
    }
  }
  endRun();
  return blocks;
}

/** The markdown tree of an HTML fragment. Only text, structure, links and pictures survive. */
export function fromHtml(html: string, hiddenClasses: readonly string[] = []): Root {
  const document = parseDocument(html);
  DomUtils.filter(
    (node) => isElement(node) && classesOf(node).some((name) => hiddenClasses.includes(name)),
    document,
  ).forEach((element) => DomUtils.removeElement(element));
  return { children: toBlocks(document.children), type: 'root' };
}

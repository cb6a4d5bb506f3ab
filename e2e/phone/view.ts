import { leaksIn } from '../tour/checks';
import type { NativeNode } from './renderer';

const ERROR_FRAME = /^(app\.)?(screen|widget)Error$/;
const WINDOW = /^(ModalHostView|RNSFullWindowOverlay)$/;

const HIDDEN = 0;

const isText = (value: unknown): value is string => typeof value === 'string';

/** Without the screens that others cover. */
function listShown(nodes: NativeNode[]): NativeNode[] {
  return nodes.flatMap((node) => {
    if (node.name === 'RNSScreen' && node.props.activityState === HIDDEN) return [];
    return [node, ...listShown(node.name === 'RNSScreenStack' ? node.children.slice(-1) : node.children)];
  });
}

const textsIn = (nodes: NativeNode[]) =>
  nodes.flatMap(({ name, props }) => (name === 'RCTRawText' && isText(props.text) ? [props.text] : []));

/** What a member sees: the top window, if one is open. */
export class View {
  private readonly nodes: NativeNode[];

  constructor(roots: NativeNode[]) {
    const shown = listShown(roots);
    const window = shown.findLast(({ name }) => WINDOW.test(name));
    this.nodes = window ? listShown([window]) : shown;
  }

  get texts(): string[] {
    return textsIn(this.nodes);
  }

  get controls(): NativeNode[] {
    return this.nodes.filter(({ handle }) => typeof Object(handle).memoizedProps?.onClick === 'function');
  }

  /** The last control, which lies on top, with one of these as its test id, label or text. */
  find(names: string[]): NativeNode | undefined {
    const isNamed = ({ children, props }: NativeNode): boolean =>
      [props.testID, props.accessibilityLabel, props.text].some((name) => isText(name) && names.includes(name)) ||
      children.some(isNamed);
    return this.controls.findLast(isNamed);
  }

  get faults(): string[] {
    const hasFrame = this.nodes.some(({ props: { testID } }) => isText(testID) && ERROR_FRAME.test(testID));
    return [...(hasFrame ? ['shows an error frame'] : []), ...leaksIn(this.texts.join('\n'))];
  }
}

/** What a control is called, whatever numbers it holds. */
export function nameOf(control: NativeNode): string {
  const { accessibilityLabel, testID } = control.props;
  const name = [testID, accessibilityLabel].find(isText) ?? textsIn(listShown([control])).join(' ');
  return name.replace(/\d+/g, '#');
}

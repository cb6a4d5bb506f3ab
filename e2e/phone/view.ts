import { leaksIn } from '../tour/checks';
import type { NativeNode } from './renderer';

const ERROR_FRAME = /^(app\.)?(screen|widget)Error$/;
const WINDOW = /^(ModalHostView|RNSFullWindowOverlay)$/;

const FIELD = /TextInput/;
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

const isControl = ({ handle }: NativeNode) => typeof Object(handle).memoizedProps?.onClick === 'function';

function matches(text: unknown, name: string | RegExp, isWhole = false): boolean {
  if (!isText(text)) return false;
  if (typeof name !== 'string') return name.test(text);
  return isWhole ? text === name : text.toLowerCase().includes(name.toLowerCase());
}

const isSpoken = ({ props }: NativeNode) =>
  !props.accessibilityElementsHidden && props.importantForAccessibility !== 'no-hide-descendants';

const listSpoken = (nodes: NativeNode[]): NativeNode[] =>
  nodes.filter(isSpoken).flatMap((node) => [node, ...listSpoken(node.children)]);

const spokenNameOf = ({ children, props: { accessibilityLabel } }: NativeNode): string =>
  isText(accessibilityLabel) ? accessibilityLabel : textsIn(listSpoken(children)).join(' ');

export interface Target {
  isLast?: boolean;
  name: string | RegExp;
  /** Which the control also holds. */
  text?: string;
}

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
    return this.nodes.filter(isControl);
  }

  /** The first control with this test id, in it or around it, or with this in its spoken name. */
  find({ isLast = false, name, text = '' }: Target): NativeNode | undefined {
    const isMeant = (node: NativeNode) =>
      (matches(node.props.testID, name, true) || (isControl(node) && matches(spokenNameOf(node), name))) &&
      textsIn(listShown([node]))
        .join(' ')
        .includes(text);
    const node = isLast ? this.nodes.findLast(isMeant) : this.nodes.find(isMeant);
    if (!node) return undefined;
    return (
      listShown([node]).find(isControl) ?? this.controls.findLast((control) => listShown([control]).includes(node))
    );
  }

  findField(name: string | RegExp): NativeNode | undefined {
    const node = this.nodes.find(
      ({ props }) => matches(props.testID, name, true) || matches(props.accessibilityLabel, name),
    );
    return node && listShown([node]).find(({ name: kind }) => FIELD.test(kind));
  }

  get faults(): string[] {
    const hasFrame = this.nodes.some(({ props: { testID } }) => isText(testID) && ERROR_FRAME.test(testID));
    return [...(hasFrame ? ['shows an error frame'] : []), ...leaksIn(this.texts.join('\n'))];
  }
}

/** What a control is called, whatever numbers it holds. */
export function nameOf(control: NativeNode): string {
  const { testID } = control.props;
  return (isText(testID) ? testID : spokenNameOf(control)).replace(/\d+/g, '#');
}

import type { Clock } from './clock';
import type { NativeNode } from './renderer';
import type { System } from './system';

const WINDOW = 'ModalHostView';
const NAVIGATOR = /^RNSScreen(Stack|Container)/;
const MS_TO_CLOSE = 50;
const MS_ON_SCREEN = 1000;

const holds = ({ children, name }: NativeNode, pattern: RegExp): boolean =>
  pattern.test(name) || children.some((child) => holds(child, pattern));

/** Whatever lies above the app. An iPhone shows one such thing at a time, and refuses the next without a word. */
export class Windows {
  private readonly open = new Map<number | string, string>();
  /** What the system has shown, in order. */
  readonly shown: string[] = [];

  constructor(
    private readonly system: System,
    private readonly clock: Clock,
  ) {}

  update(added: NativeNode[], removed: NativeNode[]): void {
    for (const { name, tag } of removed) {
      if (name !== WINDOW) continue;
      const [screen] = [...this.open.keys()].filter((key) => typeof key === 'string');
      if (screen) this.system.report(`closes a window beneath ${screen}, which freezes an iPhone`);
      this.clock.add(() => this.open.delete(tag), MS_TO_CLOSE);
    }
    for (const node of added) {
      if (node.name !== WINDOW) continue;
      this.present(node.tag, 'a window');
      if (this.system.os === 'android' && holds(node, NAVIGATOR)) {
        this.system.report('puts a navigator into a window, which ends the Android app');
      }
    }
  }

  /** A picker, a document or a sheet of the system, which the member closes again after a while. */
  async show<T>(name: string, answer: T): Promise<T> {
    this.present(name, name);
    this.shown.push(name);
    await new Promise<void>((resolve) => this.clock.add(resolve, MS_ON_SCREEN));
    this.open.delete(name);
    return answer;
  }

  private present(key: number | string, name: string): void {
    const [other] = this.open.values();
    if (other && this.system.os === 'ios') this.system.report(`opens ${name} over ${other}, which an iPhone refuses`);
    this.open.set(key, name);
  }
}

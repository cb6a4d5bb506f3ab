import { type ComponentType, createContext, type ReactNode, use, useCallback, useMemo, useRef, useState } from 'react';

import { useWithHoc, type Screens } from '@core/hooks';
import { consoleLog } from '@core/utils';

import { ComponentsContext, useContent } from '../../theming/ComponentsContext';
import { PageAlert, type PageAlertProps } from './PageAlert';

export interface QueuedAlert extends Pick<
  PageAlertProps,
  'accessibleChildren' | 'body' | 'onDismiss' | 'testID' | 'title' | 'type'
> {
  /** A later alert about the same replaces this one. */
  about?: string;
}

interface PageAlertQueue {
  addAlert: (alert: QueuedAlert) => void;
  /** Without texts it says that something went wrong. */
  addError: (alert?: Omit<QueuedAlert, 'type'>) => void;
  /** Removes only the one about this. */
  clearAlert: (about: string) => void;
  clearAlerts: () => void;
  /** Changes with each alert that comes. */
  newestId?: number;
  renderAlerts: () => ReactNode;
}

const warnOfMissingProvider = () => consoleLog.warn('A page alert was added outside a PageAlertProvider');

export const PageAlertContext = createContext<PageAlertQueue>({
  addAlert: warnOfMissingProvider,
  addError: warnOfMissingProvider,
  clearAlert: () => {},
  clearAlerts: () => {},
  renderAlerts: () => null,
});

export const usePageAlert = () => use(PageAlertContext);

const saysTheSame = (a: QueuedAlert, b: QueuedAlert) =>
  (a.about !== undefined && a.about === b.about) ||
  (a.type === b.type && a.title === b.title && (a.body === b.body || typeof a.body === 'object'));

export function PageAlertProvider({ children }: { children: ReactNode }) {
  const fallback = useContent('pageAlert');
  const [alerts, setAlerts] = useState<{ alert: QueuedAlert; id: number }[]>([]);
  const lastId = useRef(0);

  // An alert holds finished texts, so it goes when the language changes. One that still applies is added again.
  const { content } = use(ComponentsContext);
  const [contentOfQueue, setContentOfQueue] = useState(content);
  if (content !== contentOfQueue) {
    setContentOfQueue(content);
    setAlerts([]);
  }

  // Newest first. A repeated alert replaces its twin, so that it is announced again without piling up.
  const addAlert = useCallback((alert: QueuedAlert) => {
    const id = ++lastId.current;
    setAlerts((queue) => [{ alert, id }, ...queue.filter((entry) => !saysTheSame(entry.alert, alert))]);
  }, []);

  const addError = useCallback<PageAlertQueue['addError']>(
    (alert) => addAlert({ ...(alert ?? { body: fallback.errorBody, title: fallback.errorTitle }), type: 'error' }),
    [addAlert, fallback],
  );

  const clearAlert = useCallback(
    (about: string) => setAlerts((queue) => queue.filter(({ alert }) => alert.about !== about)),
    [],
  );
  const clearAlerts = useCallback(() => setAlerts((queue) => (queue.length > 0 ? [] : queue)), []);

  const value = useMemo(() => {
    const dismiss = (id: number) => setAlerts((queue) => queue.filter((entry) => entry.id !== id));
    const renderAlerts = () =>
      alerts.map(({ alert: { about: _about, ...alert }, id }) => (
        <PageAlert
          key={id}
          {...alert}
          isNews
          onDismiss={() => {
            dismiss(id);
            alert.onDismiss?.();
          }}
        />
      ));
    return { addAlert, addError, clearAlert, clearAlerts, newestId: alerts[0]?.id, renderAlerts };
  }, [addAlert, addError, alerts, clearAlert, clearAlerts]);

  return <PageAlertContext value={value}>{children}</PageAlertContext>;
}

/** Gives a screen a queue of its own. */
export function withPageAlert<Props extends object>(Component: ComponentType<Props>): ComponentType<Props> {
  return function WithPageAlert(props: Props) {
    return (
      <PageAlertProvider>
        <Component {...props} />
      </PageAlertProvider>
    );
  };
}

export const useWithPageAlert = <T extends Screens<T>>(screens: T): T => useWithHoc(screens, withPageAlert, undefined);

import { Component, use, type Context, type ReactNode } from 'react';

/** Wraps content in providers of the inherited values. */
export type Provide = (content: ReactNode) => ReactNode;

interface InheritedContextsProps {
  /** The search ends at the nearest provider of this context: what is above it is shared anyway. */
  upTo: Context<any>;
  children: (provide: Provide) => ReactNode;
}

interface Fiber {
  type: { $$typeof?: symbol } | null;
  return: Fiber | null;
}

const CONTEXT = Symbol.for('react.context');

/**
 * Carries all contexts of this place to content that is rendered elsewhere, which React Native has no portal for.
 * React has no public way to list them either, so this reads the instance's fiber. Overlay.test.tsx fails if an
 * upgrade of React moves it.
 *
 * The libraries' contexts come along too: a virtualized list in the content would count as nested in the list that the
 * overlay was opened from. Render such an overlay beside that list, not in one of its rows.
 */
export class InheritedContexts extends Component<InheritedContextsProps> {
  /** The providers above a mounted component never change; only their values do. */
  private contexts?: Context<unknown>[];

  private findContexts() {
    const found = new Set<Context<unknown>>();
    let fiber: Fiber | null = (this as unknown as { _reactInternals: Fiber })._reactInternals;
    for (; fiber && fiber.type !== this.props.upTo; fiber = fiber.return) {
      if (fiber.type?.$$typeof === CONTEXT) found.add(fiber.type as Context<unknown>);
    }
    return [...found];
  }

  render() {
    this.contexts ??= this.findContexts();
    return <Values contexts={this.contexts}>{this.props.children}</Values>;
  }
}

function Values({
  contexts,
  children,
}: { contexts: Context<unknown>[] } & Pick<InheritedContextsProps, 'children'>) {
  'use no memo';
  const values: unknown[] = [];
  for (const context of contexts) values.push(use(context));
  return children((content) =>
    contexts.reduce(
      (inner, Provider, index) => <Provider value={values[index]}>{inner}</Provider>,
      content,
    ),
  );
}

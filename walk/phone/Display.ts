/*
 * Takes the view trees that React builds through `uiManager` and answers its questions about them.
 * `completeRoot` puts the finished tree in place, drops the old boxes and queues `mount`, which
 * compares the tree with the one mounted before and sends layout and appearance events. Those go
 * out through the handler that React registered, as do the events that callers pass to `send`.
 */
import { isDeepStrictEqual } from 'node:util';
import type { Yoga } from 'yoga-layout/load';
import { INSETS, SCREEN } from './device';
import { type Box, layOut } from './layout';
import { allViews, type View, viewsInFront } from './View';

type Props = View['props'];
type Measured = (...figures: number[]) => void;

export const ROOT_TAG = 1;
const NO_BOX: Box = { x: 0, y: 0, pageX: 0, pageY: 0, width: 0, height: 0 };

/**
 * New props are laid over the old, so one that is not mentioned keeps its value. The children are
 * copied into a new array because `appendChild` pushes onto it, which would otherwise change the
 * earlier tree too.
 */
const copy = (view: View, props?: Props, children = view.children): View => ({
  ...view,
  props: { ...view.props, ...props },
  children: [...children],
});

/** The native half of the renderer: it keeps the tree of views, lays it out and sends the views' events. */
export class Display {
  private root: View = { tag: ROOT_TAG, type: 'Root', props: {}, children: [] };
  /**
   * Undefined while out of date; `boxOf` fills it when next asked.
   */
  private boxes?: Map<number, Box>;
  /** Each view as it was at the last mounting. */
  private mounted = new Map<number, { view: View; layout: object }>();
  private mounting?: NodeJS.Immediate;
  private dispatch?: (handle: unknown, name: string, event: object) => void;

  constructor(private readonly yoga: Yoga) {}

  /** Without the views that take no room. */
  inFront(): View[] {
    // Text nested in another text has no box of its own, so it drops out here as well.
    return viewsInFront(this.root).filter((view) => this.boxOf(view).width * this.boxOf(view).height > 0);
  }

  private boxOf({ tag }: View): Box {
    this.boxes ??= layOut(this.yoga, this.root);
    return this.boxes.get(tag) ?? NO_BOX;
  }

  send(view: View, name: string, event: object = {}): void {
    // Does nothing until React has registered its handler. `target` comes last, so an event cannot
    // override it.
    this.dispatch?.(view.handle, name, { ...event, target: view.tag });
  }

  readonly uiManager = {
    createNode: (tag: number, type: string, _rootTag: number, props: Props, handle: unknown): View => ({
      tag,
      type,
      props: { ...props },
      children: [],
      handle,
    }),
    cloneNodeWithNewProps: (view: View, props: Props) => copy(view, props),
    // Starts without children, since the renderer appends the new ones itself.
    cloneNodeWithNewChildren: (view: View) => copy(view, {}, []),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => copy(view, props, []),
    appendChild: (parent: View, child: View) => parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (_rootTag: number, children: View[]) => {
      this.root = copy(this.root, {}, children);
      this.boxes = undefined;
      // Roots completed before the immediate runs share one mounting, which sees only the last of
      // them. While it is pending, `Phone` does not take the app to be at rest.
      this.mounting ??= setImmediate(() => this.mount());
    },
    registerEventHandler: (dispatch: Display['dispatch']) => {
      this.dispatch = dispatch;
    },
    dispatchCommand: (view: View, command: string, [x, y]: number[]) => {
      // A mounting that is already queued runs first, so `scroll` finds the newest content.
      if (command === 'scrollTo') setImmediate(() => this.scroll(view, { x, y }));
    },
    findShadowNodeByTag_DEPRECATED: (tag: number) => allViews(this.root).find((view) => view.tag === tag),
    setIsJSResponder() {},
    configureNextLayoutAnimation() {},
  };

  readonly dom = {
    linkRootNode: () => this.root,
    setNativeProps() {},
    measure: (view: View, done: Measured) => {
      const { x, y, width, height, pageX, pageY } = this.boxOf(view);
      done(x, y, width, height, pageX, pageY);
    },
    measureInWindow: (view: View, done: Measured) => {
      const { pageX, pageY, width, height } = this.boxOf(view);
      done(pageX, pageY, width, height);
    },
    measureLayout: (view: View, ancestor: View, _fail: unknown, done: Measured) => {
      const [box, origin] = [this.boxOf(view), this.boxOf(ancestor)];
      // The ancestor need not be the parent: a view at pageX 120 under an ancestor at pageX 100
      // gets 20.
      done(box.pageX - origin.pageX, box.pageY - origin.pageY, box.width, box.height);
    },
  };

  private mount() {
    const before = this.mounted;
    // Cleared before any event goes out, because a handler may complete another root, which must
    // then queue its own mounting.
    this.mounting = undefined;
    this.mounted = new Map(
      allViews(this.root).map((view) => {
        const { x, y, width, height } = this.boxOf(view);
        return [view.tag, { view, layout: { x, y, width, height } }];
      }),
    );
    for (const [tag, { view, layout }] of this.mounted) {
      const earlier = before.get(tag);
      // True at a view's first mounting and whenever its box changes within its parent. A view
      // that moves only along with its parent gets no event.
      if (view.props.onLayout && !isDeepStrictEqual(layout, earlier?.layout)) {
        this.send(view, 'topLayout', { layout });
      }
      if (view.type === 'RNCSafeAreaProvider' && !earlier) {
        this.send(view, 'topInsetsChange', { insets: INSETS, frame: SCREEN });
      }
      // Tags survive copying, so a screen appears once, not at each change of its props.
      if (view.type === 'RNSScreen' && !earlier) {
        for (const name of ['topWillAppear', 'topAppear']) this.send(view, name);
      }
    }
  }

  private scroll(view: View, contentOffset: object) {
    // Looked up by tag, since the caller may hold an older copy of the view. The first child is
    // taken for the scrolled content; without one there is nothing to report. The boxes stay where
    // they are, and only the event tells of the offset.
    const content = this.mounted.get(view.tag)?.view.children[0];
    if (!content) return;
    const sizes = { layoutMeasurement: this.boxOf(view), contentSize: this.boxOf(content) };
    this.send(view, 'topScroll', { contentOffset, ...sizes });
  }
}

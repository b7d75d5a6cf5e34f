/** A node of the renderer's tree. A change makes a copy with the same tag. */
export interface View {
  tag: number;
  type: string;
  /** With the style flattened into them. */
  props: Record<string, unknown>;
  children: View[];
  /** React's own record of the view, to which events are addressed. */
  handle?: unknown;
}

export const textOf = (view: View): string =>
  String(view.props.text ?? '') + view.children.map(textOf).join('');

export const allViews = (view: View): View[] => [view, ...view.children.flatMap(allViews)];

function uncovered(view: View): View[] {
  const { display, activityState } = view.props;
  if (display === 'none' || activityState === 0) return [];
  const children = view.type === 'RNSScreenStack' ? view.children.slice(-1) : view.children;
  return [view, ...children.flatMap(uncovered)];
}

/** What a finger can reach: the top modal, or else the top screen and its chosen tab. */
export function viewsInFront(root: View): View[] {
  const views = uncovered(root);
  const modal = views.findLast(({ type }) => type === 'RCTModalHostView');
  return modal ? uncovered(modal) : views;
}

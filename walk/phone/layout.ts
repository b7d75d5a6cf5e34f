/*
 * Works out where each view lies, with Yoga, the layout engine of React Native itself. Loading the
 * module fills `SETTERS`, which maps style names to calls on a Yoga node. `layOut` then builds a
 * node for each view, applies the props that have a setter, has Yoga calculate the whole tree and
 * reads the boxes from the root down. Props without a setter, such as colours, are passed over.
 */
import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
  type Yoga,
} from 'yoga-layout/load';
import { SCREEN } from './device';
import { textOf, type View } from './View';

export interface Box {
  /** From the parent's corner. */
  x: number;
  y: number;
  /** From the screen's corner, as if nothing were scrolled. */
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

type Setter = (node: Node, value: never) => void;
const SETTERS: Record<string, Setter> = {};

/**
 * Turns a style's name or value into Yoga's spelling: `flexGrow` gives `FlexGrow`, and
 * `space-between` gives `SpaceBetween`, without its hyphen.
 */
const capitalised = (name: string) => name.replace(/(?:^|-)(.)/g, (_, letter) => letter.toUpperCase());

for (const name of [
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio'],
  ...['width', 'minWidth', 'maxWidth', 'height', 'minHeight', 'maxHeight'],
]) {
  // The method is looked up by name when a view uses the style, so `width` calls `setWidth`, and a
  // misspelt name in the list would throw only then.
  SETTERS[name] = (node, value) => Reflect.get(node, `set${capitalised(name)}`).call(node, value);
}
for (const [name, choices] of Object.entries({
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  display: Display,
  flexDirection: FlexDirection,
  flexWrap: Wrap,
  justifyContent: Justify,
  overflow: Overflow,
})) {
  // `alignItems: 'flex-start'` becomes `setAlignItems(Align.FlexStart)`. A value that the enum
  // lacks is passed as 0.
  SETTERS[name] = (node, value) =>
    Reflect.get(node, `set${capitalised(name)}`).call(node, Reflect.get(choices, capitalised(value)) ?? 0);
}
// `All` makes the plain names `margin`, `padding` and `borderWidth`, and `Left` makes `marginLeft`
// and `borderLeftWidth`. Yoga stores the edges apart and prefers the more specific one, so the
// order of the props does not matter.
for (const side of ['All', 'Left', 'Top', 'Right', 'Bottom', 'Horizontal', 'Vertical'] as const) {
  const name = side === 'All' ? '' : side;
  SETTERS[`margin${name}`] = (node, value) => node.setMargin(Edge[side], value);
  SETTERS[`padding${name}`] = (node, value) => node.setPadding(Edge[side], value);
  SETTERS[`border${name}Width`] = (node, value) => node.setBorder(Edge[side], value);
}
for (const side of ['Left', 'Top', 'Right', 'Bottom'] as const) {
  SETTERS[side.toLowerCase()] = (node, value) => node.setPosition(Edge[side], value);
}
SETTERS.gap = (node, value) => node.setGap(Gutter.All, value);
SETTERS.position = (node, value) =>
  node.setPositionType(value === 'absolute' ? PositionType.Absolute : PositionType.Relative);

/** There are no fonts here: a letter is half as wide as it is high. */
function measureText(view: View, room: number) {
  const size = Number(view.props.fontSize ?? 14);
  const length = (textOf(view).length * size) / 2;
  // Twenty letters of size 14 are 140 long; in a room of 100 they take ceil(1.4) = 2 lines, about
  // 39.2 high. A room of 0 or NaN counts as unlimited. Empty text divides 0 by 0, and `|| 1` still
  // gives it one line's height.
  const width = Math.min(length, room || Infinity);
  const lines = Math.min(Math.ceil(length / width) || 1, Number(view.props.numberOfLines) || Infinity);
  return { width, height: lines * Number(view.props.lineHeight ?? size * 1.4) };
}

/** Every view's box, by its tag. */
export function layOut(yoga: Yoga, root: View): Map<number, Box> {
  const boxes = new Map<number, Box>();

  function build(view: View): [Node, (parent: Pick<Box, 'pageX' | 'pageY'>) => void] {
    const node = yoga.Node.create();
    // A modal gets the screen's size, however small the view that holds it.
    const isWindow = view === root || view.type === 'RCTModalHostView';
    const props = isWindow ? { ...view.props, width: SCREEN.width, height: SCREEN.height } : view.props;
    for (const [name, value] of Object.entries(props)) {
      if (value != null) SETTERS[name]?.(node, value as never);
    }
    // Yoga allows a measure function only on a node without children, so text is a leaf. `textOf`
    // counts the letters of nested texts, which get no boxes.
    const isText = /^RCTText$|TextInput/.test(view.type);
    if (isText) node.setMeasureFunc((room) => measureText(view, room));
    const children = isText ? [] : view.children.map(build);
    for (const [index, [child]] of children.entries()) node.insertChild(child, index);

    // Put off until the whole tree is calculated, and run from the parent down, because a page
    // position adds up: x 16 in a parent at pageX 20 gives 36.
    const read = (parent: Pick<Box, 'pageX' | 'pageY'>) => {
      const { left: x, top: y, width, height } = node.getComputedLayout();
      const box = { x, y, width, height, pageX: parent.pageX + x, pageY: parent.pageY + y };
      boxes.set(view.tag, box);
      for (const [, readChild] of children) readChild(box);
    };
    return [node, read];
  }

  const [node, read] = build(root);
  node.calculateLayout(SCREEN.width, SCREEN.height);
  read({ pageX: 0, pageY: 0 });
  // The nodes live in WebAssembly memory, which the garbage collector does not reclaim. They must
  // outlast `read`, which still asks them for their layout.
  node.freeRecursive();
  return boxes;
}

import { Picture } from '@/components/media/Picture';
import { CheckBox } from '@/components/selection/CheckBox';
import { Touchable } from '@/components/touchables/Touchable';
import { runner, type TestNode, type TestTree } from './runner';

/** Found ahead of the native elements that they draw, which no longer carry `disabled` or the plain `source`. */
const FOUND_AS_COMPONENTS: readonly unknown[] = [
  Touchable,
  CheckBox,
  // A tree's node names the function inside a memoised component.
  Reflect.get(Picture, 'type'),
];

const childNodes = ({ children }: TestNode) =>
  [children ?? []].flat().filter((child) => typeof child !== 'string');

function _getComponents(node: TestNode): TestNode[] {
  const isFindable = typeof node.type === 'string' || FOUND_AS_COMPONENTS.includes(node.type);
  return [...(isFindable && node.props.testID ? [node] : []), ...childNodes(node).flatMap(_getComponents)];
}

function collect(tree: TestTree): TestNode[] {
  const root = 'props' in tree ? tree : childNodes(tree.container)[0];
  return root ? _getComponents(root) : [];
}

/** Unless `exact`, the pattern is a regular expression that matches a part of the test id. */
export const getComponents = (tree: TestTree, pattern = '', exact = true) =>
  collect(tree).filter(({ props: { testID } }) =>
    exact ? testID === pattern : new RegExp(pattern).test(String(testID)),
  );

export const getComponent = (tree: TestTree, testID = ''): TestNode | undefined =>
  getComponents(tree, testID)[0];

export { getComponent as getChildComponent, getComponents as getChildComponents };

/** Always fails, with every test id of the screen in its message. */
export function debugAllTestID(tree: TestTree): void {
  const testIDs = collect(tree).map(({ props }) => props.testID);
  runner().assertSame(`Test ids: ${testIDs.join(', ')}`, '');
}

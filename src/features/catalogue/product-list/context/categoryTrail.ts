import type { CategoryNode } from './FilterData';

const LEVELS = 3;

/** The first matching node of the top three levels, after its ancestors. Empty without a match. */
export function categoryTrail(
  nodes: readonly CategoryNode[] = [],
  matches: (node: CategoryNode) => boolean,
  level = 1,
): CategoryNode[] {
  const match = nodes.find(matches);
  if (match) return [match];
  for (const node of level < LEVELS ? nodes : []) {
    const trail = categoryTrail(node.children, matches, level + 1);
    if (trail.length > 0) return [node, ...trail];
  }
  return [];
}

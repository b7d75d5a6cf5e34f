import { createEntries, defaultMember, type Entries, type Entry, isList, mergeEntries } from './entries';
import type { TestTree } from './runner';
import type { TestComponent } from './TestComponent';
import type { TestValidators } from './TestValidator';

/** `{ viewFee: 'btnInfo' }` names a child, `{ btnType: 'COD' }` a list's member. Only the first key is read. */
interface KeyPath {
  [key: string]: string | KeyPath;
}

interface TestRun {
  /** Checks every registered key. The overrides stay in force for the rest of the run. */
  isValid(overrides: TestValidators): void;
  actionButtonPress(target: string | KeyPath): void;
  actionCheckBoxChange(target: string | KeyPath): void;
  /** The path's last value is the text to type. */
  actionInputChange(path: KeyPath): void;
}

interface TestRegistration {
  startTest(tree: TestTree): TestRun;
}

/** One level of the walk. `owner` answers for the keys that have no component of their own: a list's members. */
interface Level {
  tree: TestTree;
  entries: Entries;
  owner?: TestComponent;
}

/** The component that answers for a key, and the member id to ask it with. */
function resolve({ entries, owner }: Level, key: string): [TestComponent | undefined, string] {
  const own = entries.get(key)?.testComponent;
  return own ? [own, ''] : [owner, key];
}

/** Checks the entry's component and steps inside it, if it is there. A list has no component to step into. */
function enter(level: Level, key: string, entry: Entry): Level | undefined {
  const inner = { entries: entry.testValidators, owner: entry.testComponent };
  if (isList(entry)) return { ...inner, tree: level.tree };
  const [component, id] = resolve(level, key);
  if (!component) throw new Error(`"${key}" has no type`);
  const tree = component.isValidWithId(id, level.tree, entry.expected);
  return tree && { ...inner, tree };
}

function check(level: Level, areMembers = false): void {
  for (const [key, entry] of level.entries) {
    if (entry.expected.isSkip && !areMembers) continue;
    const inner = enter(level, key, entry);
    if (inner) check(inner, isList(entry));
  }
}

type Action = (component: TestComponent, id: string, tree: TestTree) => void;

/** Runs the action on the last key's component, after checking each one on the way. */
function follow(level: Level, [key = '', ...rest]: string[], action: Action): void {
  const [next] = rest;
  if (next === undefined) {
    const [component, id] = resolve(level, key);
    if (component) action(component, id, level.tree);
    return;
  }
  const entry = level.entries.get(key);
  if (!entry) throw new Error(`"${key}" is not registered`);
  // A path may lead through a member that no check has listed.
  const isUnlisted = isList(entry) && !entry.testValidators.has(next);
  const inner = enter(level, key, entry);
  if (inner)
    follow(isUnlisted ? { ...inner, entries: new Map([[next, defaultMember(entry)]]) } : inner, rest, action);
}

function keysOf(target: string | KeyPath): string[] {
  if (typeof target === 'string') return [target];
  const [first] = Object.entries(target);
  return first ? [first[0], ...keysOf(first[1])] : [];
}

/** Describes a screen once, by test id. Each validator then states only what differs in its case. */
export function registerTestValidators(record: TestValidators): TestRegistration {
  const registered = createEntries(record);
  return {
    startTest(tree) {
      const top = { tree, entries: registered };
      return {
        isValid(overrides) {
          top.entries = mergeEntries(top.entries, overrides);
          check(top);
        },
        actionButtonPress: (target) =>
          follow(top, keysOf(target), (button, id, within) => button.pressWithId(id, within)),
        actionCheckBoxChange: (target) =>
          follow(top, keysOf(target), (box, id, within) => box.changeWithId(id, within)),
        actionInputChange(path) {
          const keys = keysOf(path);
          const text = keys.pop();
          follow(top, keys, (input, id, within) => input.changeWithId(id, within, text));
        },
      };
    },
  };
}

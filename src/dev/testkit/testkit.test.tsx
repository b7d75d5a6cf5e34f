/*
 * Tests the validators on a small form that has a component of each kind. `checker` describes the
 * form as first drawn, and a test then states what differs or acts on it. Unmet expectations are
 * seen through `failureLog`, and actions through the form's own state as it is redrawn.
 */
import { failureLog } from '@test/storyRunner';
import { render } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { Picture } from '@/components/media/Picture';
import { CheckBox } from '@/components/selection/CheckBox';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { Images } from '@/theme/Images';
import {
  createTestButtonValidator,
  createTestCheckboxValidator,
  createTestImageValidator,
  createTestInputValidator,
  createTestTextValidator,
  createTestViewValidators,
} from './families';
import { debugAllTestID } from './finders';
import { ABSENT, members, SKIP } from './overrides';
import { registerTestValidators } from './registerTestValidators';
import type { TestValidators } from './TestValidator';

/**
 * Both rows use the test id `btnPick`, so only the way through the row tells the buttons apart.
 * `txtPicked` shows which press got through.
 */
function Form() {
  // Starts at the '-' that an input validator expects by default.
  const [name, setName] = useState('-');
  const [isTicked, setIsTicked] = useState(false);
  const [picked, setPicked] = useState('nothing');
  return (
    <View>
      <Picture testID="imgWay" source={Images.cod} />
      <TextInput testID="inputName" editable={false} value={name} onChangeText={setName} />
      <CheckBox testID="boxAgree" label="" checked={isTicked} onChange={() => setIsTicked(!isTicked)} />
      {['A', 'B'].map((id) => (
        <View key={id} testID={`viewRow${id}`}>
          <SkyButton testID="btnPick" disabled={id === 'B'} onPress={() => setPicked(id)}>
            Pick
          </SkyButton>
        </View>
      ))}
      <AppText testID="txtPicked">
        Picked <Span>{picked}</Span>
      </AppText>
    </View>
  );
}

/**
 * Matches the form before any action, so an empty override passes on a fresh drawing. The rows are
 * checked only once an override or a path names them.
 */
const checker = registerTestValidators({
  imgWay: createTestImageValidator({ source: Images.cod }),
  inputName: createTestInputValidator(),
  boxAgree: createTestCheckboxValidator(),
  viewRow: createTestViewValidators(
    {},
    { childCount: 2, children: { btnPick: createTestButtonValidator({ text: 'Pick' }) } },
  ),
  txtPicked: createTestTextValidator({ text: 'Picked nothing' }),
});

/**
 * The root holds components as well as native elements, and the finders look for both.
 */
const start = () => checker.startTest(render(<Form />).UNSAFE_root);

// Every other key still matches, so the named component is the first to fail. Row C is looked for
// despite `SKIP`, which is not read on a list's member. Row B fails because its button is disabled
// while the default expects false, and the last row because an explicit undefined replaces 'Pick'.
test.each<[string, string, TestValidators]>([
  ['Test Image', 'imgWay', { imgWay: { source: Images.pickup } }],
  ['Test Input', 'inputName', { inputName: { title: 'Sari' } }],
  ['Test Checkbox', 'boxAgree', { boxAgree: { checked: true } }],
  ['Test Checkbox', 'boxAgree', { boxAgree: { label: 'Agree' } }],
  ['Test Text', 'txtPicked', { txtPicked: ABSENT }],
  ['Test View', 'viewRowC', { viewRow: members({ C: SKIP }) }],
  ['Test View', 'viewRowA', { viewRow: members({ A: { childCount: 1 } }) }],
  ['Test Button', 'btnPick', { viewRow: members({ B: {} }) }],
  ['Test Button', 'btnPick', { viewRow: members({ A: { children: { btnPick: { text: undefined } } } }) }],
])('an unmet expectation fails and logs "%s" with %s (%#)', (label, id, overrides) => {
  const run = start();
  expect(() => run.isValid(overrides)).toThrow();
  expect(failureLog.mock.calls).toMatchObject([[label, { id }]]);
});

test('actions reach list members, leave a disabled button alone and type into a locked input', () => {
  const run = start();
  run.actionButtonPress({ viewRow: { A: 'btnPick' } });
  // Pressed after A on purpose: had the disabled button reacted, the text below would read 'Picked
  // B'.
  run.actionButtonPress({ viewRow: { B: 'btnPick' } });
  run.actionCheckBoxChange('boxAgree');
  run.actionInputChange({ inputName: 'Sari' });

  run.isValid({
    inputName: { title: 'Sari' },
    boxAgree: { checked: true },
    viewRow: members({ A: {}, B: { children: { btnPick: { disabled: true } } } }),
    txtPicked: { text: 'Picked A' },
  });
});

test('an override holds for the rest of its run, and not for the next one', () => {
  const tree = render(<Form />).UNSAFE_root;
  const run = checker.startTest(tree);
  run.actionCheckBoxChange('boxAgree');
  // The box is ticked by now, against the registered `checked: false`. The empty check that
  // follows passes only because this skip is still in force.
  run.isValid({ boxAgree: SKIP });
  run.isValid({});

  // The same tree with a new run: the skip is gone and the ticked box fails.
  expect(() => checker.startTest(tree).isValid({})).toThrow();
});

test('a mistake in a validator is an error', () => {
  const run = start();
  expect(() => run.isValid({ txtUnknown: { text: '' } })).toThrow('not registered');
  expect(() => run.actionButtonPress({ viewUnknown: 'btnPick' })).toThrow('not registered');
  // The text is registered and on the screen, but its kind has no press.
  expect(() => run.actionButtonPress('txtPicked')).toThrow('takes no press');
});

test('debugAllTestID fails with the ids of the screen', () => {
  // The `s` flag lets the pattern match across line breaks in the message.
  expect(() => debugAllTestID(render(<Form />).UNSAFE_root)).toThrow(/imgWay.*viewRowB/s);
});

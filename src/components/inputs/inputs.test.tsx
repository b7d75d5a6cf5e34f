import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { InputText } from './InputText';
import { PinCodeInput } from './PinCodeInput';

beforeEach(() => jest.useFakeTimers());

test('a field counts what is typed, and shows its error in place of its hint', () => {
  const props = { testID: 'txtReview', hint: 'Ceritakan', maxLength: 500, showMaxLengthIndicator: true };
  render(<InputText {...props} error="" />);
  fireEvent.changeText(screen.getByTestId('txtReview'), 'abc');
  expect(screen.getByText('3/500')).toBeOnTheScreen();
  expect(screen.getByText('Ceritakan')).toBeOnTheScreen();

  screen.rerender(<InputText {...props} error="Terlalu pendek" />);
  expect(screen.getByTestId('txtReviewError')).toHaveTextContent('Terlalu pendek');
  expect(screen.queryByText('Ceritakan')).toBeNull();
});

test('a field of several lines grows with its text, so that the form scrolls it clear of the keyboard', () => {
  render(<InputText testID="txtAddress" multiline numberOfLines={4} />);
  const { scrollEnabled, numberOfLines, style } = screen.getByTestId('txtAddress').props;
  expect({ scrollEnabled, numberOfLines }).toEqual({ scrollEnabled: false, numberOfLines: undefined });
  expect(StyleSheet.flatten(style)).toMatchObject({ minHeight: 106 });
});

test('the eye shows a password', () => {
  render(<InputText testID="txtPassword" type="password" value="rahasia" />);
  expect(screen.getByTestId('txtPassword')).toHaveProp('secureTextEntry', true);
  fireEvent.press(screen.getByLabelText('Tampilkan sandi'));
  expect(screen.getByTestId('txtPassword')).toHaveProp('secureTextEntry', false);
});

test('a code is reported without its letters, and again when it is pasted after being cleared', () => {
  const listeners = { onTextChange: jest.fn(), onFulfill: jest.fn() };
  render(<PinCodeInput testID="textInput" value="" codeLength={6} restrictToNumbers {...listeners} />);
  for (const text of ['a', '12a4b6', '123456', '123456']) {
    fireEvent.changeText(screen.getByTestId('textInput'), text);
  }
  expect(listeners.onTextChange.mock.calls.flat()).toEqual(['1246', '123456', '123456']);
  expect(listeners.onFulfill.mock.calls.flat()).toEqual(['123456', '123456']);
});

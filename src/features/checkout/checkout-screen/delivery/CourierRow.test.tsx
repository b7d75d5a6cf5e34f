/*
 * Renders a courier whose note holds four links with different schemes, presses each and expects
 * only the https one to be opened.
 */
import { phone } from '@test/sdk/phone';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { CourierRow } from './CourierRow';

test("a courier's note opens only web, mail and telephone links", async () => {
  const addresses = ['javascript:alert(1)', 'intent://pay', 'file:///data', 'https://kilat.example/lacak'];
  const information = addresses.map((href, index) => `<a href="${href}">tautan ${index}</a>`).join(' ');
  const courier = { code: 'kilat', name: 'Kilat', days: 1, totalFee: 1, weight: 1, rate: 1, information };
  render(<CourierRow courier={courier} isMarked={false} onPress={() => {}} onPressInfo={() => {}} />);

  for (const link of screen.getAllByText(/^tautan \d$/)) fireEvent.press(link);
  // Comparing the whole list makes the test fail if a refused address is recorded beside the
  // expected one.
  await waitFor(() => expect(phone.records.openedLinks).toEqual(['https://kilat.example/lacak']));
});

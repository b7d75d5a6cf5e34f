import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { clipboard } from '@/platform/clipboard';
import { DetailRow } from './DetailRow';

test('a copy that the clipboard refuses is not announced as done', async () => {
  jest.spyOn(clipboard, 'copy').mockResolvedValueOnce(false);
  const on = { onPressRating: jest.fn(), onCopySuccess: jest.fn(), onCopyFailure: jest.fn() };
  render(<DetailRow ratingData={{ totalReview: 0 }} sku="7RSE01BK" isCodAvailable={false} {...on} />);

  fireEvent.press(screen.getByText('7RSE01BK'));
  await waitFor(() => expect(on.onCopyFailure).toHaveBeenCalled());
  expect(on.onCopySuccess).not.toHaveBeenCalled();
});

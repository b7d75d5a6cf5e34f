import { renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { waitFor } from '@testing-library/react-native';
import { useSuggestions } from './useSuggestions';

setUpSandbox();

const useBoth = (upper: string) => [useSuggestions('blender', jest.fn()), useSuggestions(upper, jest.fn())];

test("a search screen lower in the stack keeps its suggestions through another's request", async () => {
  const { result, rerender } = renderHookWithApp(useBoth, { initialProps: '' });
  const expectFirstNames = (...names: unknown[]) =>
    waitFor(() => expect(result.current.map(([first]) => first?.Name)).toEqual(names), { timeout: 10_000 });

  await expectFirstNames(expect.stringContaining('Blender'), undefined);
  rerender('teko');
  await expectFirstNames(expect.stringContaining('Blender'), expect.stringContaining('Teko'));
});

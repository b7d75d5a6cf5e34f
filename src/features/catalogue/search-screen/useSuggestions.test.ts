import { app, renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { navigator } from '@/navigation/navigator';
import { useSuggestions } from './useSuggestions';

const sandbox = setUpSandbox();

const useBoth = (upper: string) => [useSuggestions('blender', jest.fn()), useSuggestions(upper, jest.fn())];

test("a search screen lower in the stack keeps its suggestions through another's request", async () => {
  const { result, rerender } = renderHookWithApp(useBoth, { initialProps: '' });
  const expectFirstNames = (...names: unknown[]) =>
    waitFor(() => expect(result.current.map(([first]) => first?.Name)).toEqual(names));

  await expectFirstNames(expect.stringContaining('Blender'), undefined);
  rerender('teko');
  await expectFirstNames(expect.stringContaining('Blender'), expect.stringContaining('Teko'));
});

test('a lost request raises no alert over another screen, and is made again on the way back', async () => {
  const call = 'GET /v1.6/products/autocomplete';
  const lift = sandbox.faults.add({ call, mode: 'drop' });
  const onError = jest.fn();
  const { result } = renderHookWithApp(() => useSuggestions('blender', onError), {
    route: ['SearchScreen', {}],
  });
  await waitFor(() => expect(sandbox.calls(call)).not.toHaveLength(0));
  act(() => navigator.navigate('ProductDetailScreen', { idSku: 'any' }));
  await waitFor(() => expect(app.state.autocomplete.isFailure).toBe(true));
  expect(onError).not.toHaveBeenCalled();

  lift();
  act(() => navigator.goBack());
  await waitFor(() => expect(result.current[0]?.Name).toContain('Blender'));
});

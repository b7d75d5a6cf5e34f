/*
 * Renders the summary with two equal level values and a former price of 0, then checks the chips
 * and the price lines.
 */
import { render, screen } from '@testing-library/react-native';
import { VariantSummary } from './VariantSummary';
import type { VariantChoice } from './variantChoice';

test('levels that share a value get a chip each, and a former price of 0 is no discount', () => {
  const choice = { firstValue: 'M', secondValue: 'M', sku: { price: { top: 0, bottom: 200_000 } } };
  render(<VariantSummary choice={choice as VariantChoice} isInStock />);

  expect(screen.getAllByText('M')).toHaveLength(2);
  expect(screen.getByTestId('txtPriceNormal')).toHaveTextContent('Rp200.000');
  // Neither the struck price nor the discount may appear, although `top` is present as a number.
  expect(screen.queryByTestId(/txtPriceTop|txtDiscount/)).toBeNull();
});

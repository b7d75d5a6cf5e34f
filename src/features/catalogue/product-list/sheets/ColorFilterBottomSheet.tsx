/*
 * Offers the colours as a plain checklist, keeping the default toggle rule and leaving out the
 * search header and the empty view that the brand sheet adds.
 */
import { translate } from '@/i18n/translator';
import { type FilterChoice, sharedChoices } from '../context/FilterData';
import { type ChecklistCallbacks, ChecklistSheet } from './ChecklistSheet';

interface Props extends ChecklistCallbacks {
  colors: readonly FilterChoice[];
  selectedColors: readonly FilterChoice[];
}

export function ColorFilterBottomSheet({ colors, selectedColors, ...callbacks }: Props) {
  return (
    <ChecklistSheet
      {...callbacks}
      testID="viewColorSheet"
      title={translate('search.filter_colors')}
      listed={colors}
      tickedAtFirst={sharedChoices(colors, selectedColors)}
    />
  );
}

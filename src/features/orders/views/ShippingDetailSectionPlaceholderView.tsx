/*
 * Draws shimmering bars in the shape of a shipping section while its data loads. It borrows the
 * section's style and ColumnRow, so padding, gaps and column widths follow the real sections when
 * those change.
 */
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { ColumnRow, type SectionProps, sectionStyles } from './Section';
import { Bars } from './SkeletonBars';

export function ShippingDetailSectionPlaceholderView({ style }: Pick<SectionProps, 'style'>) {
  return (
    <ShimmerPlaceholder style={[sectionStyles.section, style]}>
      <ShimmerView width={130} height={25} />
      <ColumnRow left={<Bars widths={[100]} />}>
        <Bars widths={[100]} />
      </ColumnRow>
      <ColumnRow left={<Bars widths={[40]} />}>
        <Bars widths={[150]} />
      </ColumnRow>
      <ColumnRow left={<Bars widths={[100]} />}>
        <Bars widths={[100, '100%', 120]} />
      </ColumnRow>
    </ShimmerPlaceholder>
  );
}

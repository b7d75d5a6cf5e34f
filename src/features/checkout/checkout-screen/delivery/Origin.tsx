import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { Colors } from '@/theme/Colors';

/** Names the store that the goods leave from. A flash sale does not know it. */
export function Origin({ store }: { store?: string }) {
  if (!store) return null;
  return (
    <AppText font="base12Regular" color={Colors.black500}>
      {'Pengiriman dari '}
      <Span face="OpenSansSemiBold" color={Colors.black700}>
        {store}
      </Span>
    </AppText>
  );
}

import { useRoute } from '@react-navigation/native';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';

/** Holds the place of a screen that is not built yet. */
export function StandInScreen() {
  return (
    <Container testID="viewStandIn">
      <CustomHeader title={useRoute().name} />
    </Container>
  );
}

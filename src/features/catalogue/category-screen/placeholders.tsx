import { View } from 'react-native';
import { Line, Spacer } from '@/components/layout/separators';
import { Colors } from '@/theme/Colors';
import { categoryStyles } from './categoryStyles';

const EIGHT = [1, 2, 3, 4, 5, 6, 7, 8];

function Block(size: { width: number; height: number }) {
  return <View aria-busy style={[size, { backgroundColor: Colors.black50 }]} />;
}

function LinkBlocks() {
  return (
    <View style={categoryStyles.row}>
      <Block width={150} height={15} />
      <Block width={8} height={15} />
    </View>
  );
}

export function RailPlaceholder() {
  return EIGHT.map((key) => (
    <View key={key} style={categoryStyles.card}>
      <Block width={30} height={30} />
      <Block width={60} height={15} />
    </View>
  ));
}

export function PanelPlaceholder() {
  return (
    <View testID="viewCategoryPlaceholder" style={categoryStyles.inset}>
      <Block width={100} height={20} />
      <LinkBlocks />
      <Spacer spacing={32} />
      <Block width={125} height={20} />
      {EIGHT.map((key) => (
        <View key={key}>
          <LinkBlocks />
          <Line />
        </View>
      ))}
    </View>
  );
}

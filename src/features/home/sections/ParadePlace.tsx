import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HomeSectionPlaceHolderView } from './HomeSectionPlaceHolderView';

/** While another region's or member's sale loads, its place stays as high as it was, so that nothing below moves. */
export function ParadePlace({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  if (children) {
    return <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>;
  }
  if (height === 0) return null;
  return (
    <View style={[styles.place, { height }]}>
      <HomeSectionPlaceHolderView more />
    </View>
  );
}

const styles = StyleSheet.create({ place: { overflow: 'hidden' } });

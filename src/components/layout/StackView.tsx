import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { theme } from '@/theme/theme';

interface Props extends ViewProps {
  direction?: 'row' | 'column';
  spacing?: number;
  /** Draws what stands between two children, in place of the empty gap. */
  spaceView?: () => ReactNode;
  align?: ViewStyle['alignItems'];
  justify?: ViewStyle['justifyContent'];
}

export function StackView({
  direction = 'column',
  spacing = theme.space.small,
  spaceView,
  align,
  justify,
  style,
  children,
  ...props
}: Props) {
  const items = Children.toArray(children).filter(Boolean);
  const arrangement: ViewStyle = {
    flexDirection: direction,
    gap: spaceView ? 0 : spacing,
    alignItems: align,
    justifyContent: justify,
  };
  return (
    <View {...props} style={[arrangement, style]}>
      {spaceView
        ? items.map((item, index) => (
            <Fragment key={isValidElement(item) ? item.key : index}>
              {index > 0 && spaceView()}
              {item}
            </Fragment>
          ))
        : items}
    </View>
  );
}

/*
 * Shows a text folded to a limit, with a link to unfold it and fold it again. The folded text
 * comes from foldText; when that yields nothing, the full text appears without a link.
 */
import { useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { foldText } from './reviewRules';

interface Props {
  children: string;
  limit?: number;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

export function TextEllipsis({ children, limit = 150, style, testID }: Props) {
  // Kept per mounted instance, and not reset when children change.
  const [isUnfolded, setIsUnfolded] = useState(false);
  const folded = foldText(children, limit);
  // One element serves both places: in line after the folded text, or on a line of its own below
  // the full text.
  const toggle = (
    <Span
      role="button"
      face="OpenSansSemiBold"
      color={Colors.blue500}
      onPress={() => setIsUnfolded(!isUnfolded)}
    >
      {translate(isUnfolded ? 'less' : 'more')}
    </Span>
  );

  return (
    <View>
      <AppText testID={testID} style={style}>
        {folded && !isUnfolded ? `${folded} ` : children}
        {folded && !isUnfolded ? toggle : null}
      </AppText>
      {folded && isUnfolded ? <AppText style={style}>{toggle}</AppText> : null}
    </View>
  );
}

import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikText } from '../base';
import type { TextType } from '../theme';

interface TarvikReadMoreProps {
  children?: ReactNode;
  numberOfLines?: number;
  type?: TextType;
  seeMoreText?: string;
  seeLessText?: string;
  onReveal?: () => void;
  onHide?: () => void;
}

export function TarvikReadMore({
  children,
  numberOfLines = 2,
  type = 'body-1',
  seeMoreText = 'See More',
  seeLessText = 'See Less',
  onReveal,
  onHide,
}: TarvikReadMoreProps) {
  const [isRevealed, setIsRevealed] = useState(false);
  const [fullHeight, setFullHeight] = useState(0);
  const [cutHeight, setCutHeight] = useState(0);
  const isLong = fullHeight > cutHeight + 1 && cutHeight > 0;

  function toggle() {
    setIsRevealed(!isRevealed);
    if (isRevealed) onHide?.();
    else onReveal?.();
  }

  return (
    <View>
      {isRevealed ? (
        <TarvikText type={type}>{children}</TarvikText>
      ) : (
        <>
          <View onLayout={({ nativeEvent }) => setCutHeight(nativeEvent.layout.height)}>
            <TarvikText type={type} numberOfLines={numberOfLines} adjustsFontSizeToFit={false}>
              {children}
            </TarvikText>
          </View>
          <View
            aria-hidden
            importantForAccessibility="no-hide-descendants"
            pointerEvents="none"
            onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
            style={styles.measure}
          >
            <TarvikText type={type}>{children}</TarvikText>
          </View>
        </>
      )}
      {isLong || isRevealed ? (
        <TarvikText type={type} fontWeight="regular" onPress={toggle}>
          {isRevealed ? seeLessText : seeMoreText}
        </TarvikText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  measure: { end: 0, opacity: 0, position: 'absolute', start: 0, top: 0 },
});

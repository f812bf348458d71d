import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { PlainPressable, TarvikText } from '../base';
import { colors, getBackgroundColor, radius } from '../theme';

interface CodeCellProps extends Pick<ViewProps, 'pointerEvents'> {
  character?: string;
  isActive: boolean;
  hasError: boolean;
  background?: string;
  onPress: () => void;
}

export function CodeCell({ character, isActive, hasError, background, ...pressable }: CodeCellProps) {
  return (
    <PlainPressable
      // Hidden from screen readers, because they use the text input behind the cells.
      accessible={false}
      tabIndex={-1}
      {...pressable}
      style={[
        styles.cell,
        getBackgroundColor(background),
        isActive && styles.focused,
        hasError && styles.withError,
      ]}
    >
      {character ? (
        <TarvikText type="button" color={colors.GRAY_05}>
          {character}
        </TarvikText>
      ) : isActive ? (
        <Cursor />
      ) : null}
    </PlainPressable>
  );
}

function Cursor() {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    const timer = setInterval(() => setIsShown((shown) => !shown), 500);
    return () => clearInterval(timer);
  }, []);
  return <View style={[styles.cursor, !isShown && styles.hidden]} />;
}

const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    flexShrink: 1,
    height: 42,
    justifyContent: 'center',
    width: 46,
  },
  focused: { backgroundColor: colors.PRIMARY_01, borderColor: colors.PRIMARY },
  withError: { borderColor: colors.RED },
  cursor: { backgroundColor: colors.PRIMARY, height: 18, width: 1.5 },
  hidden: { opacity: 0 },
});

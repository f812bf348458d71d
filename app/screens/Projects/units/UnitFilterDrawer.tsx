import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomContainer } from '@/app/components';
import { strings, type TranslationKey } from '@/app/texts';
import { BottomDrawer, TarvikButton } from '@/ui-kit';

interface UnitFilterDrawerProps {
  visible: boolean;
  onDismiss: () => void;
  clearTitle: TranslationKey;
  onClear: () => void;
  children: ReactNode;
}

/**
 * Drawer with the filters for a project's units. Every change applies at once, so "Search" only closes the
 * drawer.
 */
export function UnitFilterDrawer({
  visible,
  onDismiss,
  clearTitle,
  onClear,
  children,
}: UnitFilterDrawerProps) {
  return (
    <BottomDrawer title={strings('search')} visible={visible} onDismiss={onDismiss}>
      <View style={styles.fields}>{children}</View>
      <BottomContainer style={styles.bar}>
        <TarvikButton
          type="outline"
          color="assistant"
          title={strings(clearTitle)}
          containerStyle={styles.button}
          onPress={() => {
            onClear();
            onDismiss();
          }}
        />
        <TarvikButton title={strings('search')} containerStyle={styles.button} onPress={onDismiss} />
      </BottomContainer>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  bar: { gap: 12 },
  button: { flex: 1 },
});

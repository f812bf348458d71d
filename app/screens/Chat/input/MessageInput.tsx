import { StyleSheet } from 'react-native';
import { colors, getSize, TarvikShadow } from '@/ui-kit';
import { useShouldHideInput } from '../line/talk';
import { MessageTextInput } from './MessageTextInput';

export function MessageInput() {
  if (useShouldHideInput()) return null;
  return (
    <TarvikShadow size="xl" containerStyle={styles.bar}>
      <MessageTextInput />
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...getSize(360, 60),
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: colors.WHITE,
  },
});

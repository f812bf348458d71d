/*
 * Lays out samples of the kit's buttons: a filled and an outline one for each colour, then the
 * disabled and loading states, then icon and text buttons, and last a pressable card. It keeps no
 * state, and the presses it handles end in one empty function, so the samples can be tried without
 * consequences.
 */
import Heart from 'lucide-react-native/icons/heart';
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { BaseTarvikPressable, ClickableIcon, TarvikText } from '../base';
import { TarvikButton, TarvikTextButton } from '../buttons';
import { colors, rounded, step } from '../theme';
import { localized } from './localized';

/**
 * `as const` keeps the literal types, so that each entry fits the `color` prop. The entries are
 * also the keys of the rows, so none may occur twice.
 */
const KINDS = ['primary', 'secondary', 'assistant', 'highlight', 'attention', 'white'] as const;
/**
 * Stands in for a real handler on samples that should look enabled. The disabled and loading
 * samples go without one.
 */
const doNothing = () => {};

export function ButtonSection() {
  const title = localized('استمرار', 'Continue');
  return (
    <>
      {KINDS.map((color) => (
        <View key={color} style={styles.row}>
          <TarvikButton color={color} title={title} onPress={doNothing} containerStyle={styles.share} />
          <TarvikButton
            type="outline"
            color={color}
            title={title}
            onPress={doNothing}
            containerStyle={styles.share}
          />
        </View>
      ))}
      <View style={styles.row}>
        <TarvikButton title={title} disabled containerStyle={styles.share} />
        <TarvikButton title={title} loading containerStyle={styles.share} />
        <TarvikButton type="outline" title={title} loading disabled containerStyle={styles.share} />
      </View>
      <View style={styles.row}>
        <TarvikButton
          icon={Search}
          title={localized('بحث', 'Search')}
          onPress={doNothing}
          containerStyle={styles.share}
        />
        <TarvikButton
          icon={Heart}
          accessibilityLabel={localized('المفضلة', 'Favourites')}
          onPress={doNothing}
        />
        <ClickableIcon
          icon={Heart}
          size={30}
          color={colors.RED}
          accessibilityLabel={localized('المفضلة', 'Favourites')}
        />
        <TarvikTextButton
          title={localized('تخطي', 'Skip')}
          onPress={doNothing}
          containerStyle={styles.link}
        />
        <TarvikTextButton title={localized('تخطي', 'Skip')} disabled containerStyle={styles.link} />
      </View>
      <BaseTarvikPressable
        accessibilityLabel={localized('بطاقة تُضغط', 'A card to press')}
        onPress={doNothing}
        containerStyle={[styles.card, rounded.md]}
        style={styles.inside}
      >
        <TarvikText>{localized('بطاقة تُضغط', 'A card to press')}</TarvikText>
      </BaseTarvikPressable>
    </>
  );
}

/**
 * `share` splits a row evenly: two buttons get half each, three a third, after the gaps. In the
 * icon row only the search button has it, so that one takes the width left over by the others.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: step(3) },
  share: { flex: 1 },
  link: { alignSelf: 'center' },
  card: { borderColor: colors.GRAY_02, borderWidth: 1 },
  inside: { padding: step(4) },
});

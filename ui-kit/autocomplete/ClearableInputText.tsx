import CircleX from 'lucide-react-native/icons/circle-x';
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { ClickableIcon, IconTranslatorComponent } from '../base';
import { readingStart } from '../direction';
import { kitText } from '../handle';
import { colors, Dimensions, fontFamilyMapping, getStorybookRtl, radius, step } from '../theme';

interface ClearableInputTextProps {
  value: string;
  onChangeText: (text: string) => void;
  forceRtlStorybook?: boolean;
}

export function ClearableInputText({ value, onChangeText, forceRtlStorybook }: ClearableInputTextProps) {
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.box, getStorybookRtl(forceRtlStorybook), focused && styles.focused]}>
      <TextInput
        accessibilityLabel={kitText('search')}
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.input, readingStart]}
      />
      {value.trim() ? (
        <View style={styles.clear}>
          <ClickableIcon
            icon={CircleX}
            size={24}
            color={colors.GRAY_03}
            accessibilityLabel={kitText('clear')}
            onPress={() => onChangeText('')}
          />
        </View>
      ) : null}
      <View style={styles.endIcon}>
        <IconTranslatorComponent icon={Search} size={24} color={colors.PRIMARY} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colors.GRAY_01,
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    height: Dimensions.fieldHeight,
    marginBottom: step(4),
    marginHorizontal: step(3),
    paddingHorizontal: 14,
  },
  focused: { backgroundColor: colors.PRIMARY_01, borderColor: colors.PRIMARY },
  input: {
    color: colors.GRAY_07,
    flex: 1,
    fontFamily: fontFamilyMapping.light,
    fontSize: 14,
    minWidth: 0,
    outlineWidth: 0,
    padding: 0,
  },
  clear: { marginHorizontal: step(1) },
  endIcon: { marginHorizontal: -4 },
});

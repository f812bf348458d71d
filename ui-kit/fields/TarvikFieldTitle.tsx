import { type StyleProp, View, type ViewStyle } from 'react-native';
import { IconTranslatorComponent, TarvikText } from '../base';
import { colors, getStorybookRtl, step } from '../theme';
import type { FieldProps } from './types';

interface TarvikFieldTitleProps
  extends Pick<FieldProps, 'title' | 'icon' | 'disabled' | 'forceRtlStorybook'> {
  fieldType?: string;
  style?: StyleProp<ViewStyle>;
}

export function TarvikFieldTitle({
  title,
  icon,
  disabled,
  fieldType,
  style,
  forceRtlStorybook,
}: TarvikFieldTitleProps) {
  if (!title && !icon) return null;
  return (
    <View
      style={[
        { alignItems: 'center', marginBottom: fieldType === 'horizontal' ? 0 : step(2) },
        getStorybookRtl(forceRtlStorybook),
        style,
      ]}
    >
      {icon ? (
        <IconTranslatorComponent icon={icon} size={20} color={colors.PRIMARY} opacity={disabled ? 0.5 : 1} />
      ) : null}
      <TarvikText
        type="body-1"
        fontWeight="regular"
        color={colors.GRAY_07}
        disabled={disabled}
        customStyle={{ flex: 1, marginHorizontal: icon ? step(1.5) : 0 }}
      >
        {title || ' '}
      </TarvikText>
    </View>
  );
}

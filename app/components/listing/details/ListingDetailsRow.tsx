import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DetailIcon } from '@/app/domain';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, Loader, TarvikText } from '@/ui-kit';

interface ListingDetailsRowProps {
  Icon?: DetailIcon;
  label: string;
  /** True is shown as a check mark. */
  value?: ReactNode;
  backgroundColor?: string;
  showMoreButton?: boolean;
  showMoreLoading?: boolean;
  onPress?: () => void;
}

function Value({ value }: { value: ReactNode }) {
  if (value === true || value === 'true') {
    return <Check size={17} color={colors.PRIMARY} accessibilityLabel={strings('yes')} />;
  }
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  return (
    <TarvikText type="body-3" fontWeight="medium" color={colors.GRAY_08} customStyle={styles.text}>
      {String(value).trim()}
    </TarvikText>
  );
}

export function ListingDetailsRow({
  Icon,
  label,
  value,
  backgroundColor,
  showMoreButton,
  showMoreLoading,
  onPress,
}: ListingDetailsRowProps) {
  const content = (
    <>
      <View style={styles.icon}>{Icon && <Icon size={20} color={colors.PRIMARY_05} />}</View>
      <View style={styles.label}>
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {label}
        </TarvikText>
      </View>
      <View style={styles.value}>
        <Value value={value} />
      </View>
      {showMoreButton && showMoreLoading && <Loader size="small" width={24} height={24} />}
      {showMoreButton && !showMoreLoading && (
        <View style={styles.more}>
          <TarvikText type="body-3" fontWeight="regular" color={colors.PRIMARY}>
            {strings('more')}
          </TarvikText>
          <ChevronDown size={24} color={colors.PRIMARY} />
        </View>
      )}
    </>
  );
  if (!onPress) {
    return (
      <View accessible style={[styles.row, { backgroundColor }]}>
        {content}
      </View>
    );
  }
  return (
    <BaseTarvikPressable
      accessibilityRole="button"
      onPress={onPress}
      containerStyle={{ backgroundColor }}
      style={styles.row}
    >
      {content}
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  icon: { width: '10%' },
  label: { width: '40%', paddingEnd: 6 },
  value: { flex: 1, alignItems: 'flex-start' },
  text: { flexShrink: 1 },
  more: { flexDirection: 'row', alignItems: 'center' },
});

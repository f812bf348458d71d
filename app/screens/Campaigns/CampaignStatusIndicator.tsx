import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, rounded, TarvikText } from '@/ui-kit';
import { formatCampaignStatus } from './campaignTexts';

const statusColors: Record<string, [text: string, background: string]> = {
  ACTIVE: [colors.PRIMARY, colors.PRIMARY_01],
  NOT_STARTED: [colors.BLUE, colors.BLUE_01],
  STOPPED: [colors.RED, colors.RED_01],
  ON_CHARGE_RETRY: [colors.YELLOW, colors.YELLOW_01],
  ON_HOLD: [colors.YELLOW, colors.YELLOW_01],
};

interface CampaignStatusIndicatorProps {
  status?: string | null;
  style?: StyleProp<ViewStyle>;
}

export function CampaignStatusIndicator({ status, style }: CampaignStatusIndicatorProps) {
  const [color, backgroundColor] = statusColors[status ?? ''] ?? [colors.GRAY, colors.GRAY_01];
  return (
    <View style={[styles.pill, { backgroundColor }, style]}>
      <TarvikText type="body-3" color={color}>
        {formatCampaignStatus(status)}
      </TarvikText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 22,
    minWidth: 24,
    paddingHorizontal: 8,
    ...rounded.sm,
  },
});

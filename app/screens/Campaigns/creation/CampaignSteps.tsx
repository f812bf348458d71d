import CalendarRange from 'lucide-react-native/icons/calendar-range';
import House from 'lucide-react-native/icons/house';
import Wallet from 'lucide-react-native/icons/wallet';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';

const steps = [
  { text: 'choose_your_listing', icon: House },
  { text: 'specify_daily_budget', icon: Wallet },
  { text: 'choose_campaign_duration', icon: CalendarRange },
] as const;

export const CampaignSteps = () => (
  <View style={styles.row}>
    {steps.map(({ text, icon: Icon }, index) => (
      <Fragment key={text}>
        {index > 0 && <View style={styles.line} />}
        <View style={styles.step}>
          <View style={styles.icon}>
            <Icon width={24} height={24} color={colors.BLUE} />
          </View>
          <TarvikText type="body-3" textAlign="center">
            {strings(text)}
          </TarvikText>
        </View>
      </Fragment>
    ))}
  </View>
);

const ICON = 48;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { flex: 3, alignItems: 'center', gap: 8 },
  icon: {
    width: ICON,
    height: ICON,
    borderRadius: ICON / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
  },
  line: { flex: 1, height: ICON / 2, borderBottomWidth: 1, borderStyle: 'dashed', borderColor: colors.BLUE },
});

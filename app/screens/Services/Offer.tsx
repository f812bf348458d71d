import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServiceCard } from '@/app/components';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, getSize, type IconDrawing } from '@/ui-kit';

interface OfferProps extends Pick<ComponentProps<typeof ServiceCard>, 'backgroundColor' | 'iconBackground'> {
  title: TranslationKey;
  icon: IconDrawing;
  onPress: () => void;
}

/** Three of them fill a row. */
export const Offer = ({ title, icon: Icon, ...card }: OfferProps) => (
  <ServiceCard
    {...card}
    title={strings(title)}
    icon={
      <View style={[styles.icon, getSize(44, 44)]}>
        <Icon width={26} height={26} color={colors.PRIMARY} />
      </View>
    }
    width={104}
    height={114}
    titleProps={{ numberOfLines: 2 }}
  />
);

const styles = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center' } });

import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServiceCard } from '@/app/components';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, getSize, type IconComponent } from '@/ui-kit';

interface ServiceOfferCardProps
  extends Pick<ComponentProps<typeof ServiceCard>, 'backgroundColor' | 'iconBackground'> {
  title: TranslationKey;
  icon: IconComponent;
  onPress: () => void;
}

/** Card for a service. Three cards fill a row. */
export const ServiceOfferCard = ({ title, icon: Icon, ...card }: ServiceOfferCardProps) => (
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

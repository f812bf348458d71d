import { ServiceCard } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, getSize, type IconDrawing, Spinner, TarvikIconContainer } from '@/ui-kit';

interface ServiceTileProps {
  title: TranslationKey;
  icon: IconDrawing;
  isBusy?: boolean;
  /** A tile that cannot be pressed only says how things stand. */
  onPress?: () => void;
}

/** One of the things that an owner can do with a listing. */
export const ServiceTile = ({ title, icon, isBusy, onPress }: ServiceTileProps) => (
  <ServiceCard
    title={strings(title)}
    width={76}
    height={106}
    // English words fill the tile already: larger letters would be cut.
    titleProps={{ numberOfLines: 2, allowFontScaling: appConfig.lang === 'ar' }}
    icon={
      isBusy ? (
        <Spinner style={getSize(40, 40)} />
      ) : (
        <TarvikIconContainer
          icon={icon}
          iconSize={24}
          iconColor={colors.PRIMARY}
          width={40}
          height={40}
          shadow="none"
          backgroundColor={colors.GRAY_01}
        />
      )
    }
    onPress={onPress}
  />
);

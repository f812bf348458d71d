import { ServiceCard } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, getSize, type IconComponent, Spinner, TarvikIconContainer } from '@/ui-kit';

interface ServiceTileProps {
  title: TranslationKey;
  icon: IconComponent;
  isBusy?: boolean;
  /** If missing, the tile can't be pressed and only shows a status. */
  onPress?: () => void;
}

/** Shows a tile for one service that the owner can use for a listing. */
export const ServiceTile = ({ title, icon, isBusy, onPress }: ServiceTileProps) => (
  <ServiceCard
    title={strings(title)}
    width={76}
    height={106}
    // English titles don't scale with the system font size: larger text would be cut off.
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

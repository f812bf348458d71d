import Heart from 'lucide-react-native/icons/heart';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, getSize, Loader } from '@/ui-kit';
import { RoundButton } from './RoundButton';
import { useFavoriteToggle } from './useFavoriteToggle';

interface FavoriteButtonProps {
  listing: ShownListing;
  hasShadow?: boolean;
  size?: number;
}

export function FavoriteButton({ listing, ...buttonProps }: FavoriteButtonProps) {
  const { isFavorite, isBusy, toggle } = useFavoriteToggle(listing);
  const { width } = getSize(26, 26);
  return (
    <RoundButton
      {...buttonProps}
      label={strings('favorites')}
      selected={isFavorite}
      disabled={isBusy}
      onPress={toggle}
    >
      {isBusy ? (
        <Loader size="small" width={24} height={24} />
      ) : (
        <Heart
          size={width}
          color={isFavorite ? colors.RED : colors.GRAY_07}
          fill={isFavorite ? colors.RED : 'none'}
        />
      )}
    </RoundButton>
  );
}

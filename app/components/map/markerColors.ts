import Gavel from 'lucide-react-native/icons/gavel';
import Heart from 'lucide-react-native/icons/heart';
import Megaphone from 'lucide-react-native/icons/megaphone';
import { colors } from '@/ui-kit';

interface MarkedListing {
  id: number;
  biddable?: unknown;
  published?: unknown;
  premium?: unknown;
  sov_campaign_id?: unknown;
}

export interface MarkerStyle {
  gms: {
    backgroundColor: string;
    textColor: string;
    borderColor: string;
    Icon?: typeof Heart;
    zIndex: number;
  };
  hms: 'green' | 'blue';
}

/**
 * Returns the colors and the icon of a listing's map marker. Markers are green, and blue while their callout
 * is open. For daily rentals, these two colors are swapped. Auctions and premium listings are golden until
 * their callout opens. Listings that the user has opened before are gray, except for daily rentals.
 */
export function listingMarkerColor(
  listing: MarkedListing,
  opened: Record<number, number>,
  favorites?: Record<number, number>,
  selectedId?: number,
  calloutOpen?: boolean,
  dailyRent?: boolean,
): MarkerStyle {
  const heart = favorites?.[listing.id] ? Heart : undefined;
  const campaign = listing.sov_campaign_id ? Megaphone : undefined;
  const style = (
    backgroundColor: string,
    borderColor: string,
    hms: MarkerStyle['hms'],
    Icon: typeof Heart | undefined,
    isOnTop: unknown,
    textColor: string = colors.WHITE,
  ): MarkerStyle => ({
    gms: { backgroundColor, textColor, borderColor, Icon, zIndex: isOnTop ? 4 : 2 },
    hms,
  });

  if (selectedId === listing.id && calloutOpen) {
    const icon = campaign ?? (listing.biddable ? Gavel : heart);
    const isOnTop = listing.biddable || campaign;
    return dailyRent
      ? style(colors.PRIMARY_05, colors.PRIMARY_06, 'green', icon, isOnTop)
      : style(colors.BLUE_05, colors.BLUE_06, 'green', icon, isOnTop);
  }
  if (listing.biddable) return style(colors.GOLDEN_05, colors.GOLDEN_06, 'blue', Gavel, true);
  if (!listing.published) return style('#82CBC6', '#74b5b1', 'green', heart, false);
  if (listing.premium) return style(colors.GOLDEN_05, colors.GOLDEN_06, 'blue', heart, false);
  if (opened[listing.id] && !dailyRent) {
    return style(colors.GRAY_03, colors.GRAY_04, 'green', campaign ?? heart, campaign, colors.GRAY_07);
  }
  return dailyRent
    ? style(colors.BLUE_05, colors.BLUE_06, 'blue', campaign ?? heart, campaign)
    : style(colors.PRIMARY_05, colors.PRIMARY_06, 'green', campaign ?? heart, campaign);
}

import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/app/core/queryClient';
import { createRequiredQuery } from '../requiredQuery';
import { configurations } from './operations';

interface BannerContent {
  bar_text: string;
  bar_text_color: string;
  icon_on_map_png: string;
  message: {
    title: string;
    image?: string;
    text?: string;
    table?: { key: string; value: string }[];
    notes?: string[];
  };
}

export interface MapBanner {
  enable: boolean;
  show_bar: boolean;
  show_icon: boolean;
  ar: BannerContent;
  en: BannerContent;
}

const configurationsQuery = createRequiredQuery('configurations', async (showErrors) => {
  const data = await configurations(showErrors);
  return data && { ...data, banner: parseBanner(data.generic_banner) };
});

// Parses the banner, which the server sends as JSON text. If the text is invalid, returns the banner that is
// already in the query cache.
function parseBanner(text?: string | null): MapBanner | undefined {
  try {
    return JSON.parse(text || 'null') ?? undefined;
  } catch {
    return queryClient.getQueryData(configurationsQuery.queryKey)?.banner;
  }
}

/**
 * Returns the settings from the server. Until they are loaded, `supportUsingIntercom` is false and all other
 * settings are undefined.
 */
export function useConfigurations() {
  const { data } = useQuery({ ...configurationsQuery, staleTime: 300000 });

  return {
    nationalDay: data?.national_day,
    enableWhatsappChat: data?.enable_whatsapp_chat,
    thirdPartyAppraisalConfig: data?.third_party_appraisals_config,
    privateListingsConfig: data?.private_listings_config,
    banner: data?.banner,
    supportSettings: data?.supports_settings,
    supportUsingIntercom: data?.supports_settings?.customer_support?.provider === 'intercom',
    allowDailyRentMessaging: data?.allow_daily_rent_messaging,
    genericLoanApplication: data?.generic_loan_application,
  };
}

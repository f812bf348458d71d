import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/app/core/queryClient';
import { requiredQuery } from '../requiredQuery';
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

const configurationsQuery = requiredQuery('configurations', async (showErrors) => {
  const answer = await configurations(showErrors);
  return answer && { ...answer, banner: parseBanner(answer.generic_banner) };
});

// A text that can't be read leaves the banner as it was.
function parseBanner(text?: string | null): MapBanner | undefined {
  try {
    return JSON.parse(text || 'null') ?? undefined;
  } catch {
    return queryClient.getQueryData(configurationsQuery.queryKey)?.banner;
  }
}

/** What the server has switched on. Until it has answered, everything is absent. */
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

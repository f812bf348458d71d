import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { configurations } from './operations';

type BannerContent = {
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
};

export type MapBanner = {
  enable: boolean;
  show_bar: boolean;
  show_icon: boolean;
  ar: BannerContent;
  en: BannerContent;
};

function parseBanner(text: string | null | undefined): MapBanner | undefined {
  if (!text) return undefined;
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}

/** What the server has switched on. Until it has answered, everything is absent. */
export function useConfigurations() {
  const { data } = useQuery({ queryKey: ['configurations'], queryFn: configurations, staleTime: 300000 });
  const banner = useMemo(() => parseBanner(data?.generic_banner), [data?.generic_banner]);

  return {
    nationalDay: data?.national_day,
    enableWhatsappChat: data?.enable_whatsapp_chat,
    thirdPartyAppraisalConfig: data?.third_party_appraisals_config,
    privateListingsConfig: data?.private_listings_config,
    banner,
    supportSettings: data?.supports_settings,
    supportUsingIntercom: data?.supports_settings?.customer_support?.provider === 'intercom',
    allowDailyRentMessaging: data?.allow_daily_rent_messaging,
    genericLoanApplication: data?.generic_loan_application,
  };
}

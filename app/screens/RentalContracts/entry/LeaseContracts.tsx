/*
 * Lets the user choose a contract type and starts the matching form, or pay contract fees from the
 * app bar. The fees request supplies both the prices and the descriptions, and the cards appear
 * once the descriptions can be read. Next stays disabled until a card is selected, and then leads
 * guests to sign in and other users to the first form. The link to support stays visible in each
 * of these states.
 */
import MessageCircleQuestionMark from 'lucide-react-native/icons/message-circle-question-mark';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { asList, openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, FormLayout, Loader, TarvikText, TopAppBar } from '@/ui-kit';
import { ContractIllustration } from './ContractIllustration';
import { ContractTypeCard } from './ContractTypeCard';
import { type ContractType, contractTypes } from './contractTypes';
import { PayContractFeesButton } from './PayContractFeesButton';
import { parseContractDescriptions, useEjarFees } from './useEjarFees';

/**
 * The screen that begins each form; the later steps follow from there.
 */
const firstScreens = {
  residential: 'ResidentialContractPartiesForm',
  commercial: 'CommercialContractPartiesForm',
} as const;

export function LeaseContracts() {
  const { canGoBack, goBack, navigate } = useAppNavigation();
  const { user } = useUser();
  const request = useEjarFees();
  // Undefined while loading and also when the commercial text is unusable. There are no cards
  // then, so nothing can be selected.
  const descriptions = parseContractDescriptions(request.data);
  // Starts undefined, so the user has to make a choice.
  const [selected, setSelected] = useState<ContractType>();

  function start(type: ContractType) {
    // Guests may look at prices, but need an account for a contract.
    if (!user) return navigate('LoginScreen');
    // The forms show this title in their header. It may be empty there, while the card falls back
    // to the general name of the contract type.
    const contract_title = descriptions?.[type].title ?? '';
    // Begins the fields object that the form steps read; ui holds values that are not sent to the
    // API.
    navigate(firstScreens[type], { fields: { ui: { contract_title } } });
  }
  // Without data, the page shows the loader or the error. A missing fee counts as 0, and a card
  // shows just the first feature. Page 0 of 4 means that the form steps haven't begun.
  return (
    <FormLayout
      appBar={<TopAppBar text={strings('ejar')} right={<PayContractFeesButton />} />}
      progress={{ currentPage: 0, totalPages: 4 }}
      backText={strings('back')}
      nextText={strings('next')}
      onPrev={() => canGoBack() && goBack()}
      onNext={() => selected && start(selected)}
      disableNext={request.isLoading || !selected}
      contentContainerStyle={styles.page}
    >
      {!request.data && (
        <LoadingOrError request={toRequestState(request, 'page_not_loaded')} placeholder={<Loader />} />
      )}
      {descriptions && (
        <>
          <ContractIllustration />
          <View
            role="radiogroup"
            aria-label={strings('ejar_first_page_select_contract')}
            style={styles.cards}
          >
            {contractTypes.map((type) => (
              <ContractTypeCard
                key={type}
                contractType={type}
                price={request.data?.[type]?.value ?? 0}
                title={descriptions[type].title || strings(`${type}_contract`)}
                feature={asList(descriptions[type].features)[0]}
                selected={type === selected}
                onPress={setSelected}
              />
            ))}
          </View>
        </>
      )}
      <View style={styles.contact}>
        <MessageCircleQuestionMark width={20} height={20} color={colors.GRAY_05} />
        <TarvikText pressableColor={colors.BLUE} onPress={() => openUrl(appConfig.ejar_support_url)}>
          {strings('contact_us_button')}
        </TarvikText>
      </View>
    </FormLayout>
  );
}

/**
 * The page centers its children, so the row of cards has to stretch itself to get the full width.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 24, padding: 16, paddingTop: 24 },
  cards: { alignSelf: 'stretch', flexDirection: 'row', gap: 12 },
  contact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});

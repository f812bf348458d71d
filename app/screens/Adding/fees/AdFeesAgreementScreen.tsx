import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { ADDING_STEPS } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikButtonsGroup, TarvikText } from '@/ui-kit';
import { AddingListingLayout } from '../AddingListingLayout';
import { addListingRulesAgreement } from '../operations';
import { AdsPackages } from './AdsPackages';
import { DeveloperPrivileges } from './DeveloperPrivileges';
import { FeesTable } from './FeesTable';
import { parseAdFees } from './parseAdFees';

const relations = ['owner_or_agent', 'marketer_or_office', 'developer_or_company'] as const;

export function AdFeesAgreementScreen() {
  const { navigate } = useAppNavigation();
  const [relation, setRelation] = useState<(typeof relations)[number]>('owner_or_agent');
  const query = useQuery({
    queryKey: ['addListingRulesAgreement'],
    queryFn: async () => (await addListingRulesAgreement()) ?? null,
  });
  const agreement = parseAdFees(query.data, appConfig.lang);

  return (
    <AddingListingLayout
      headerText={strings('ad_fee_title')}
      progress={{ currentPage: 1, totalPages: ADDING_STEPS }}
      isFirstPage
      isScreenLoading={query.isLoading}
      onNext={() => navigate('SelectCategoryScreen', {})}
    >
      {!agreement && <LoadingOrError request={toRequestState(query, 'fees_not_loaded')} />}
      {agreement && (
        <View style={{ gap: 16 }}>
          <TarvikText type="subtitle-2" isHeading>
            {strings('ads_cost')}
          </TarvikText>
          <FeesTable fees={agreement.fees} />
          <View>
            {agreement.notes.map((note) => (
              <TarvikText key={note} type="body-2" color={colors.GRAY_05}>
                {`* ${note}`}
              </TarvikText>
            ))}
          </View>
          <TarvikButtonsGroup
            title={strings('relation_with_owner')}
            items={relations.map((value) => ({ label: strings(value), value }))}
            value={relation}
            onChangeSelection={({ value }) => setRelation(value as typeof relation)}
          />
          {relation === 'marketer_or_office' && <AdsPackages />}
          {relation === 'developer_or_company' && <DeveloperPrivileges />}
        </View>
      )}
    </AddingListingLayout>
  );
}

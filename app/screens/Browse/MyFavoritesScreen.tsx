import ListIcon from 'lucide-react-native/icons/list';
import MapIcon from 'lucide-react-native/icons/map';
import { useState } from 'react';
import { AppLayout } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { logUserAction } from '@/app/core/analytics';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, TarvikTabView, TopAppBar } from '@/ui-kit';
import { MyFavorites } from './MyFavorites';
import { MyLastCalls } from './MyLastCalls';

export const MyFavoritesScreen = checkAuth(function MyFavoritesScreen() {
  const [isMapShown, setIsMapShown] = useState(false);
  const [tab, setTab] = useState(0);

  const toggle = () => {
    if (!isMapShown) logUserAction('click_interaction', { target: 'open_favorites_map' });
    setIsMapShown(!isMapShown);
  };

  const mapSwitch = (
    <ClickableIcon
      icon={isMapShown ? ListIcon : MapIcon}
      size={34}
      color={colors.PRIMARY}
      accessibilityLabel={strings(isMapShown ? 'show_list' : 'show_map')}
      onPress={toggle}
    />
  );

  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('favorites')} hideShadow right={tab === 0 ? mapSwitch : null} />}
    >
      <TarvikTabView
        background="white"
        swipeEnabled={!isMapShown}
        onRouteChange={setTab}
        items={[
          { title: strings('favorites'), component: <MyFavorites isMapShown={isMapShown} /> },
          { title: strings('last_calls'), component: <MyLastCalls /> },
        ]}
      />
    </AppLayout>
  );
});

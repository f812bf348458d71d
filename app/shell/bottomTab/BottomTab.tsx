import { useIsFetching } from '@tanstack/react-query';
import Plus from 'lucide-react-native/icons/circle-plus';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Search from 'lucide-react-native/icons/search';
import UserRound from 'lucide-react-native/icons/user-round';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { bottomTabsSize } from '@/app/components/BottomTabsFiller';
import { useDelayedTrue } from '@/app/components/useDelayedTrue';
import { logUserAction } from '@/app/core/analytics';
import { type RouteName, useAppNavigation, useCurrentScreen } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { useFetchIntercomUnreadCount, useFetchMsgCount, useUser } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import {
  BaseTarvikPressable,
  colors,
  getSize,
  ProgressBar,
  TarvikBadge,
  TarvikShadow,
  TarvikText,
  useToastObstacle,
} from '@/ui-kit';

interface Item {
  label: TranslationKey;
  icon: typeof Search;
  route: RouteName;
  requiresSignIn?: boolean;
  badge?: { title?: string; width: number; shift: number };
  rippleForeground?: boolean;
  onPress?: () => void;
}

const screensWithTabBar = new Set<RouteName>([
  'MapScreen',
  'AccountScreen',
  'ListingListScreen',
  'ServicesScreen',
  'BookableProjectsScreen',
  'ChatListScreen',
]);

// A separate component, so that a search doesn't re-render the whole tab bar.
function SearchProgress() {
  const isLoadingProjects = useIsFetching({ queryKey: ['fetchProjects'] }) > 0;
  const isLoading = useAppSelector((state) => state.general.isLoading) || isLoadingProjects;
  if (!useDelayedTrue(isLoading)) return null;
  return (
    <View style={styles.progress}>
      <ProgressBar indeterminate />
    </View>
  );
}

export function BottomTab() {
  const current = useCurrentScreen();
  const navigation = useAppNavigation();
  const { user } = useUser();
  const isNewBadgeDismissed = useAppSelector((state) => state.general.hasSnapChatClicked);
  const { newMessagesCount } = useFetchMsgCount();
  const { unreadCount } = useFetchIntercomUnreadCount();
  const toastObstacleRef = useToastObstacle();

  // On other screens, hide the tab bar instead of unmounting it. When the user returns, the keyboard focus
  // goes back to the tab that was pressed.
  const isShown = screensWithTabBar.has(current);
  const wasShown = useRef(false);
  wasShown.current ||= isShown;
  if (!wasShown.current) return null;

  const servicesBadge = unreadCount ? String(unreadCount) : isNewBadgeDismissed ? undefined : strings('new');
  const items: Item[] = [
    { label: 'my_profile', icon: UserRound, route: 'AccountScreen', requiresSignIn: true },
    { label: 'search', icon: Search, route: 'MapScreen' },
    {
      label: 'add',
      icon: Plus,
      route: 'AddingListingFirstScreen',
      requiresSignIn: true,
      rippleForeground: false,
      onPress: () => logUserAction('click_interaction', { target: 'add_listing_from_nav' }),
    },
    {
      label: 'chat',
      icon: MessageCircle,
      route: 'ChatListScreen',
      requiresSignIn: true,
      badge: { title: newMessagesCount ? String(newMessagesCount) : undefined, width: 17, shift: -10 },
    },
    {
      label: 'services',
      icon: LayoutGrid,
      route: 'ServicesScreen',
      badge: { title: servicesBadge, width: 25, shift: -15 },
    },
  ];

  return (
    <TarvikShadow size="sm" containerStyle={[styles.bar, !isShown && styles.hidden]}>
      {current === 'MapScreen' && <SearchProgress />}
      <View ref={isShown ? toastObstacleRef : undefined} accessibilityRole="tablist" style={styles.items}>
        {items.map(({ label, icon: Icon, route, requiresSignIn, badge, rippleForeground, onPress }) => {
          const isActive = current === route;
          const isCount = Boolean(Number(badge?.title));
          const badgeLabel = isCount ? strings('unread_messages', { count: badge?.title }) : badge?.title;
          const color = isActive ? colors.PRIMARY_05 : colors.GRAY_05;
          return (
            <BaseTarvikPressable
              key={label}
              accessibilityRole="tab"
              accessibilityLabel={[strings(label), badgeLabel].filter(Boolean).join(', ')}
              aria-selected={isActive}
              rippleForeground={rippleForeground}
              containerStyle={styles.tab}
              onPress={() => {
                onPress?.();
                (navigation.navigate as (name: string) => void)(
                  requiresSignIn && !user ? 'LoginScreen' : route,
                );
              }}
            >
              <View style={styles.item}>
                <Icon size={25} color={color} strokeWidth={1.75} />
                <TarvikText type="body-3" fontWeight="light" color={color} maxFontSizeMultiplier={1.3}>
                  {strings(label)}
                </TarvikText>
                {badge?.title && (
                  <TarvikBadge
                    title={badge.title}
                    width={badge.width}
                    height={17}
                    customTextStyle={isCount ? styles.badgeNumber : styles.badgeWord}
                    containerStyle={{
                      transform: [{ scale: 0.9 }, { translateY: -20 }, { translateX: badge.shift }],
                    }}
                  />
                )}
              </View>
            </BaseTarvikPressable>
          );
        })}
      </View>
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    height: bottomTabsSize.height,
    backgroundColor: colors.WHITE,
  },
  hidden: { display: 'none' },
  items: { flexDirection: 'row', justifyContent: 'center' },
  progress: { position: 'absolute', top: 0, start: 0, end: 0 },
  tab: { flex: 1, maxWidth: getSize(72).width },
  item: { height: getSize(72, 60).height, alignItems: 'center', justifyContent: 'center' },
  badgeNumber: { fontSize: 12 },
  badgeWord: { fontSize: 10 },
});

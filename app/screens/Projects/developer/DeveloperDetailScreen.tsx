import Building2 from 'lucide-react-native/icons/building-2';
import House from 'lucide-react-native/icons/house';
import Phone from 'lucide-react-native/icons/phone';
import Scaling from 'lucide-react-native/icons/scaling';
import UsersRound from 'lucide-react-native/icons/users-round';
import { type Animated, StyleSheet, View } from 'react-native';
import { SubmitButton, TarvikImage } from '@/app/components';
import { useListingAnimations } from '@/app/components/listing';
import { PagedList } from '@/app/components/lists';
import { callNumber } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, getSize, rounded, TarvikStarRating, TarvikText } from '@/ui-kit';
import type { DeveloperProfile, DeveloperProject } from '../operations';
import { ScreenPlaceholder } from '../parts/ScreenPlaceholder';
import { ScreenSection } from '../parts/ScreenSection';
import { SortButton } from '../parts/SortButton';
import { TwoColumnsDetailDisplay } from '../parts/TwoColumnsDetailDisplay';
import { AboutDeveloper } from './AboutDeveloper';
import { DeveloperScreenHeader } from './DeveloperScreenHeader';
import { ProjectItemCard } from './ProjectItemCard';
import { ProjectsMap } from './ProjectsMap';
import { useDeveloperDetails } from './useDeveloperDetails';

// Rating in percent. Developers can't be rated yet, so all of them show four and a half stars.
const RATING = 90;

const figures = [
  { field: 'projects_count', title: 'number_of_projects', icon: Building2 },
  { field: 'units_count', title: 'number_of_units', icon: House },
  { field: 'surfaces', title: 'home_plans_screen_space', icon: Scaling },
  { field: 'population', title: 'population', icon: UsersRound },
] as const;

const sorts = [
  { label: 'sort_normal', sort: undefined },
  { label: 'sort_price_high_low', sort: 'desc' },
  { label: 'sort_price_low_high', sort: 'asc' },
] as const;

interface ProfileProps {
  developer: DeveloperProfile;
  mediaHeight: Animated.Value;
}

const Profile = ({ developer, mediaHeight }: ProfileProps) => (
  <>
    <View
      style={styles.cover}
      onLayout={({ nativeEvent }) => {
        // The height is 0 while another screen covers this screen.
        if (nativeEvent.layout.height) mediaHeight.setValue(nativeEvent.layout.height);
      }}
    >
      {developer.cover_img ? (
        <TarvikImage
          source={{ uri: developer.cover_img }}
          style={StyleSheet.absoluteFill}
          resizeMode="cover"
        />
      ) : null}
    </View>
    <View style={styles.identity}>
      {developer.logo_img ? (
        <TarvikImage source={{ uri: developer.logo_img }} style={styles.logo} resizeMode="contain" />
      ) : null}
      <View style={styles.texts}>
        <TarvikText type="subtitle-1">{developer.name}</TarvikText>
        <TarvikStarRating value={RATING} />
      </View>
    </View>
    <ScreenSection>
      <TwoColumnsDetailDisplay
        data={figures.map(({ field, title, icon }) => ({
          key: field,
          title: strings(title),
          value: `${numberWithCommas(developer[field] ?? 0)}+`,
          icon,
        }))}
      />
    </ScreenSection>
    <AboutDeveloper developer={developer} />
  </>
);

const renderProject = (project: DeveloperProject) => <ProjectItemCard project={project} />;

export function DeveloperDetailScreen() {
  const { developerId = 0 } = useAppRoute<'DeveloperDetailScreen'>().params ?? {};
  const { profile, developerProjects, setSortType } = useDeveloperDetails(developerId);
  const { data: developer } = profile;
  const { scrollHandler, y, mediaHeight } = useListingAnimations();

  if (!developer) return <ScreenPlaceholder query={profile} />;
  return (
    <View style={styles.screen}>
      <DeveloperScreenHeader
        developer={developer}
        developerId={developerId}
        y={y}
        mediaHeight={mediaHeight}
      />
      <PagedList
        list={developerProjects}
        renderRow={renderProject}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        ListHeaderComponent={
          <View style={styles.page}>
            <Profile developer={developer} mediaHeight={mediaHeight} />
            <ScreenSection title={strings('projects_map')} isWide>
              <ProjectsMap projects={developerProjects.rows} />
            </ScreenSection>
            <View style={styles.heading}>
              <TarvikText type="subtitle-2" containerStyle={styles.texts}>
                {strings('real_estate_projects')}
              </TarvikText>
              <SortButton options={sorts} onChange={setSortType} />
            </View>
          </View>
        }
      />
      <SubmitButton
        title={strings('call')}
        icon={Phone}
        disabled={!developer.phone}
        onPress={() => callNumber(developer.phone)}
      />
    </View>
  );
}

const { width: logo } = getSize(64, 64);

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.GRAY_01 },
  page: { marginBottom: 12, backgroundColor: colors.WHITE },
  cover: { height: getSize(360, 220).height, backgroundColor: colors.GRAY_02 },
  identity: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  logo: { width: logo, height: logo, ...rounded.sm },
  texts: { flex: 1, gap: 4 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_01,
  },
});

import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { ProjectWithListings, RealEstatesProject } from '@/app/api/projects';
import { appStore } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { ProjectMarker } from '@/app/screens/Map';
import { enterMapMode, refreshBookableProject, refreshListListing } from '@/app/state';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { type Account, server } from '@/testing/server';
import { ProjectCard } from './list/ProjectCard';
import { ProjectScreen } from './older/ProjectScreen';
import type { ProjectMeta, RealEstateProjectDetails } from './operations';
import { FeatureSection } from './project/FeatureSection';
import { ProjectDetailScreen } from './project/ProjectDetailScreen';
import { ProjectFigures } from './project/ProjectFigures';
import { BookableProjectHighlight } from './strips/BookableProjectHighlight';
import { ProjectsList } from './strips/ProjectsList';
import { ProjectUnitDetailScreen } from './unit/ProjectUnitDetailScreen';
import { type ProjectUnits, useProjectUnits } from './units/useProjectUnits';

// Sample projects: one with many units, one whose units can be reserved without a proved
// identity, and one that asks for it.
const LARGE = 2100;
const OPEN = 2102;
const STRICT = 2101;

function unitOf(projectId: number) {
  const unit = [...server.world.listings.values()].find(({ project_id }) => project_id === projectId);
  return server.world.readListing(unit?.id) as unknown as ShownListing;
}

const showUnits = (as: Account, ...listings: ShownListing[]) => {
  const [listing] = listings;
  if (!listing) throw new Error('No unit');
  const route = 'ProjectUnitDetailScreen';
  return draw(<ProjectUnitDetailScreen />, { as, route, params: { listing, listings } });
};

const booked = async () =>
  (await server.requests('RealEstateProjectOperations.bookUnit')).map(({ variables }) => variables);

beforeEach(() => server.reset());

test('the units of all kinds are counted together, and what a project lacks is left out', async () => {
  const figures = {
    price_from: 500000,
    number_of_apartments: 10,
    number_of_floors: 2,
    number_of_lands: 0,
    number_of_villas: 3,
  };
  await draw(<ProjectFigures project={figures as RealEstateProjectDetails} />);
  screen.getByText(`15 ${strings('unit')}`);
  screen.getByText(`${strings('price_min')} 500,000 ${strings('riyals')}`);
  expect(screen.queryByText(strings('building_calculator_areas'))).toBeNull();
});

test('a project without pictures stands among the homes for sale, on the map and in the list of projects', async () => {
  const bare = { id: 1, title: 'حي النخيل', imgs: null, menu_images: null, listings: null };
  const project = bare as unknown as ProjectWithListings & RealEstatesProject;
  const projects = [project];
  await draw(
    <>
      <ProjectsList />
      <BookableProjectHighlight />
      <ProjectCard project={project} />
      <ProjectMarker project={project} />
    </>,
  );
  act(() => {
    appStore.dispatch(enterMapMode('for_sale'));
    appStore.dispatch(refreshListListing({ listings: [], projects, total: 0, sovTotal: 0 }));
    appStore.dispatch(refreshBookableProject({ projects, total: 1 }));
  });
  expect(await screen.findAllByText(project.title)).toHaveLength(4);
});

test('the seventh feature waits for a press', async () => {
  const features = [1, 2, 3, 4, 5, 6, 7].map((id) => ({
    meta_key_id: id,
    meta_key_name: { ar: `ميزة ${id}`, en: `Feature ${id}` },
  }));
  await draw(<FeatureSection features={features as ProjectMeta[]} />);
  expect(screen.getAllByText(/ميزة/)).toHaveLength(6);
  await tap('show_more');
  expect(screen.getAllByText(/ميزة/)).toHaveLength(7);
  expect(screen.queryByText(strings('show_more'))).toBeNull();
});

test('more than a hundred units come in pages, each unit once', async () => {
  let search: ProjectUnits | undefined;
  function Probe() {
    search = useProjectUnits({ project_id: LARGE });
    return null;
  }
  await draw(<Probe />);
  const hold = (count: number) => waitFor(() => expect(search?.units.rows).toHaveLength(count));
  for (const count of [50, 100, 124]) {
    await hold(count);
    act(() => search?.units.loadMore());
  }
  await waitFor(() => expect(search?.units.request.isFetching).toBe(false));
  const asked = await server.requests('Search.find');
  expect(asked.map(({ variables }) => (variables as { fromInput: number }).fromInput)).toEqual([
    0, 50, 100, 124,
  ]);
  expect(new Set(search?.units.rows.map(({ id }) => id)).size).toBe(124);
});

test('without a proof of identity one press reserves the unit', async () => {
  const unit = unitOf(OPEN);
  await showUnits('newOwner', unit);
  await tap('reserve_project_unit');
  await screen.findByText(strings('information_sent_confirm'));
  expect(await booked()).toEqual([{ project_id: OPEN, listing_id: unit.id }]);
});

test('a project that asks for an identity gets no reservation of somebody without one', async () => {
  await showUnits('newOwner', unitOf(STRICT));
  await tap('reserve_project_unit');
  await screen.findByText(strings('project_booking_iam_false'));
  expect(await booked()).toEqual([]);
});

test('a reservation names the project of the unit that is shown', async () => {
  const other = unitOf(LARGE);
  await showUnits('seeker', unitOf(OPEN), other);
  await tap('next');
  await screen.findByText(String(other.unit_code));
  await waitFor(() =>
    expect(screen.getByRole('button', { name: strings('reserve_project_unit') })).toBeEnabled(),
  );
  await tap('reserve_project_unit');
  await screen.findByText(strings('information_sent_confirm'));
  expect(await booked()).toEqual([{ project_id: LARGE, listing_id: other.id }]);
});

test('no other unit comes while one is being reserved', async () => {
  const unit = unitOf(OPEN);
  await showUnits('seeker', unit, unitOf(LARGE));
  await screen.findByRole('button', { name: strings('reserve_project_unit') });
  const reserve = await server.hold('RealEstateProjectOperations.bookUnit');
  await tap('reserve_project_unit');
  const next = () => screen.getByRole('button', { name: strings('next') });
  await waitFor(() => expect(next()).toBeDisabled());
  await reserve();
  await screen.findByText(strings('information_sent_confirm'));
  await waitFor(() => expect(next()).toBeEnabled());
});

test('a refused reservation is no success', async () => {
  await showUnits('seeker', unitOf(OPEN));
  await screen.findByRole('button', { name: strings('reserve_project_unit') });
  await server.fail({
    match: 'RealEstateProjectOperations.bookUnit',
    body: '{"data":{"RealEstateProjectOperations":{"bookUnit":false}}}',
  });
  await tap('reserve_project_unit');
  await screen.findByText(strings('error_something_wrong'));
  expect(screen.queryByText(strings('information_sent_confirm'))).toBeNull();
});

test('a refused request for contact is no success', async () => {
  const project = { id: OPEN, imgs: [], listings: [] };
  await draw(<ProjectScreen />, {
    as: 'seeker',
    route: 'ProjectScreen',
    params: { project: project as unknown as ProjectWithListings },
  });
  await server.fail({
    match: 'Listing.createProjectLead',
    body: '{"data":{"Listing":{"createProjectLead":false}}}',
  });
  await tap('project_request_contact');
  await tap('agree');
  await screen.findByText(strings('project_lead_failed'));
  expect(screen.queryByText(strings('request_sent'))).toBeNull();
});

test('an unknown project says so', async () => {
  await draw(<ProjectDetailScreen />, { route: 'ProjectDetailScreen', params: { projectId: 7 } });
  await screen.findByText(strings('project_not_found'));
});

test('without a number neither the dialler nor a chat opens', async () => {
  const openURL = jest.spyOn(Linking, 'openURL');
  await draw(<ProjectDetailScreen />, { route: 'ProjectDetailScreen', params: { projectId: OPEN } });
  for (const [field, name] of [
    ['getPhone', 'call'],
    ['getWhatsapp', 'whatsapp'],
  ] as const) {
    await screen.findByRole('button', { name: strings(name) });
    const body = JSON.stringify({ data: { RealEstateProjects: { [field]: null } } });
    await server.fail({ match: `RealEstateProjects.${field}`, body });
    await tap(name);
    await waitFor(async () => expect(await server.requests(`RealEstateProjects.${field}`)).toHaveLength(1));
    await screen.findByText(strings('error_something_wrong'));
  }
  expect(openURL).not.toHaveBeenCalled();
});

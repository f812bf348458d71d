import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { ProjectWithListings, RealEstatesProject } from '@/app/api/projects';
import { appStore } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { ProjectMarker } from '@/app/screens/Map';
import { refreshBookableProject, refreshListListing, switchMapModeAndResetSearch } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { type Account, server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { ProjectCard } from './list/ProjectCard';
import { ProjectScreen } from './older/ProjectScreen';
import type { ProjectMeta, RealEstateProjectDetails } from './operations';
import { FeatureSection } from './project/FeatureSection';
import { ProjectDetailScreen } from './project/ProjectDetailScreen';
import { ProjectKeyFigures } from './project/ProjectKeyFigures';
import { BookableProjectHighlight } from './strips/BookableProjectHighlight';
import { ProjectsList } from './strips/ProjectsList';
import { ProjectUnitDetailScreen } from './unit/ProjectUnitDetailScreen';
import { type ProjectUnits, useProjectUnits } from './units/useProjectUnits';

// Sample projects: `LARGE` has many units, `OPEN` accepts reservations without an identity check, and
// `STRICT` requires the check.
const LARGE = 2100;
const OPEN = 2102;
const STRICT = 2101;

function findUnitOfProject(projectId: number) {
  const unit = [...server.world.listings.values()].find(({ project_id }) => project_id === projectId);
  return server.world.readListing(unit?.id) as unknown as ShownListing;
}

const showUnits = (as: Account, ...listings: ShownListing[]) => {
  const [listing] = listings;
  if (!listing) throw new Error('No unit');
  const route = 'ProjectUnitDetailScreen';
  return renderWithProviders(<ProjectUnitDetailScreen />, { as, route, params: { listing, listings } });
};

const getReservations = async () =>
  (await server.requests('RealEstateProjectOperations.bookUnit')).map(({ variables }) => variables);

beforeEach(() => server.reset());

test('shows the total number of units, and leaves out missing details', async () => {
  const figures = {
    price_from: 500000,
    number_of_apartments: 10,
    number_of_floors: 2,
    number_of_lands: 0,
    number_of_villas: 3,
  };
  await renderWithProviders(<ProjectKeyFigures project={figures as RealEstateProjectDetails} />);
  screen.getByText(`15 ${strings('unit')}`);
  screen.getByText(`${strings('price_min')} 500,000 ${strings('riyals')}`);
  expect(screen.queryByText(strings('building_calculator_areas'))).toBeNull();
});

test('shows a project without pictures in the search results, on the map, and in the list of projects', async () => {
  const bare = { id: 1, title: 'حي النخيل', imgs: null, menu_images: null, listings: null };
  const project = bare as unknown as ProjectWithListings & RealEstatesProject;
  const projects = [project];
  await renderWithProviders(
    <>
      <ProjectsList />
      <BookableProjectHighlight />
      <ProjectCard project={project} />
      <ProjectMarker project={project} />
    </>,
  );
  act(() => {
    appStore.dispatch(switchMapModeAndResetSearch('for_sale'));
    appStore.dispatch(refreshListListing({ listings: [], projects, total: 0, sovTotal: 0 }));
    appStore.dispatch(refreshBookableProject({ projects, total: 1 }));
  });
  expect(await screen.findAllByText(project.title)).toHaveLength(4);
});

test('shows the seventh feature only after a press on "Show more"', async () => {
  const features = [1, 2, 3, 4, 5, 6, 7].map((id) => ({
    meta_key_id: id,
    meta_key_name: { ar: `ميزة ${id}`, en: `Feature ${id}` },
  }));
  await renderWithProviders(<FeatureSection features={features as ProjectMeta[]} />);
  expect(screen.getAllByText(/ميزة/)).toHaveLength(6);
  await tap('show_more');
  expect(screen.getAllByText(/ميزة/)).toHaveLength(7);
  expect(screen.queryByText(strings('show_more'))).toBeNull();
});

test('loads more than a hundred units in pages, without duplicates', async () => {
  let search: ProjectUnits | undefined;
  function Probe() {
    search = useProjectUnits({ project_id: LARGE });
    return null;
  }
  await renderWithProviders(<Probe />);
  const waitForRowCount = (count: number) => waitFor(() => expect(search?.units.rows).toHaveLength(count));
  for (const count of [50, 100, 124]) {
    await waitForRowCount(count);
    act(() => search?.units.loadMore());
  }
  await waitFor(() => expect(search?.units.request.isFetching).toBe(false));
  const requests = await server.requests('Search.find');
  expect(requests.map(({ variables }) => (variables as { fromInput: number }).fromInput)).toEqual([
    0, 50, 100, 124,
  ]);
  expect(new Set(search?.units.rows.map(({ id }) => id)).size).toBe(124);
});

test('reserves a unit with one press if the project requires no identity check', async () => {
  const unit = findUnitOfProject(OPEN);
  await showUnits('newOwner', unit);
  await tap('reserve_project_unit');
  await screen.findByText(strings('information_sent_confirm'));
  expect(await getReservations()).toEqual([{ project_id: OPEN, listing_id: unit.id }]);
});

test('does not reserve a unit for an unverified user if the project requires an identity check', async () => {
  await showUnits('newOwner', findUnitOfProject(STRICT));
  await tap('reserve_project_unit');
  await screen.findByText(strings('project_booking_iam_false'));
  expect(await getReservations()).toEqual([]);
});

test('sends the project of the shown unit with a reservation', async () => {
  const otherUnit = findUnitOfProject(LARGE);
  await showUnits('seeker', findUnitOfProject(OPEN), otherUnit);
  await tap('next');
  await screen.findByText(String(otherUnit.unit_code));
  await waitFor(() =>
    expect(screen.getByRole('button', { name: strings('reserve_project_unit') })).toBeEnabled(),
  );
  await tap('reserve_project_unit');
  await screen.findByText(strings('information_sent_confirm'));
  expect(await getReservations()).toEqual([{ project_id: LARGE, listing_id: otherUnit.id }]);
});

test('disables the next button while a unit is being reserved', async () => {
  const unit = findUnitOfProject(OPEN);
  await showUnits('seeker', unit, findUnitOfProject(LARGE));
  await screen.findByRole('button', { name: strings('reserve_project_unit') });
  const releaseResponse = await server.hold('RealEstateProjectOperations.bookUnit');
  await tap('reserve_project_unit');
  const getNextButton = () => screen.getByRole('button', { name: strings('next') });
  await waitFor(() => expect(getNextButton()).toBeDisabled());
  await releaseResponse();
  await screen.findByText(strings('information_sent_confirm'));
  await waitFor(() => expect(getNextButton()).toBeEnabled());
});

test('shows an error when a reservation is refused', async () => {
  await showUnits('seeker', findUnitOfProject(OPEN));
  await screen.findByRole('button', { name: strings('reserve_project_unit') });
  await server.fail({
    match: 'RealEstateProjectOperations.bookUnit',
    body: '{"data":{"RealEstateProjectOperations":{"bookUnit":false}}}',
  });
  await tap('reserve_project_unit');
  await screen.findByText(strings('error_something_wrong'));
  expect(screen.queryByText(strings('information_sent_confirm'))).toBeNull();
});

test('shows an error when a contact request is refused', async () => {
  const project = { id: OPEN, imgs: [], listings: [] };
  await renderWithProviders(<ProjectScreen />, {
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

test('shows an error for an unknown project', async () => {
  await renderWithProviders(<ProjectDetailScreen />, {
    route: 'ProjectDetailScreen',
    params: { projectId: 7 },
  });
  await screen.findByText(strings('project_not_found'));
});

test('opens neither a call nor a chat without a phone number', async () => {
  const openURL = jest.spyOn(Linking, 'openURL');
  await renderWithProviders(<ProjectDetailScreen />, {
    route: 'ProjectDetailScreen',
    params: { projectId: OPEN },
  });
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

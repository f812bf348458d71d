import { formatListingInput } from '@/app/domain';
import * as draft from './newListing';

const { newListingReducer: reduce } = draft;
type Action = Parameters<typeof reduce>[1];
const start = reduce(undefined, { type: 'start' });
const after = (...actions: Action[]) => actions.reduce(reduce, start);

const photo = (name: string) => ({ name, localPath: `file:///${name}` });
const captioned = [
  draft.addImages({ imgs: ['a', 'b', 'c', 'd'].map(photo) }),
  ...['one', 'two', 'three'].map((text, order) => draft.updateImageDesc({ order, text })),
];

it.each([
  ['its name', { name: 'b' }],
  ['its place on the device, while it has no name', { localPath: 'file:///b' }],
])('takes the caption away with a photo that is known by %s', (_, img) => {
  const { imgs, imgs_desc } = after(...captioned, draft.deleteImage({ img }));
  expect(imgs.map(({ name }) => name)).toEqual(['a', 'c', 'd']);
  expect(imgs_desc).toEqual(['one', 'three']);
});

it('sends nothing for positions without a caption', () => {
  const state = after(draft.updateImageDesc({ order: 2, text: 'garden' }));
  expect(formatListingInput(state).imgs_desc).toEqual([null, null, 'garden']);
});

it('goes on with a draft of the same flow, and empties that of another', () => {
  const begun = [draft.flowStarted('request'), draft.updateFieldValue({ field: 'rooms', value: 3 })];
  expect(after(...begun, draft.flowStarted('request')).rooms).toBe(3);
  expect(after(...begun, draft.flowStarted('daily-rent'))).toEqual({ ...start, flow: 'daily-rent' });
});

it('belongs to its user, also when it was emptied in between', () => {
  const typed = draft.updateFieldValue({ field: 'price', value: '900' });
  const mine = [draft.claimDraft(1), draft.emptyNewListing(), typed];
  expect(after(...mine, draft.claimDraft(1)).price).toBe('900');
  expect(after(...mine, draft.claimDraft(2))).toEqual({ ...start, userId: 2 });
  expect(after(typed, draft.claimDraft(1)).price).toBe('900');
});

it('sends no instalments with a monthly rent', () => {
  const values = { rent_period: 2, price: '3000', price_2_payments: 36000 };
  const typed = Object.entries(values).map(([field, value]) => draft.updateFieldValue({ field, value }));
  expect(formatListingInput(after(...typed))).toMatchObject({ price: 3000, price_2_payments: null });
});

it('sends what the listing is made of, and nothing that serves the pages alone', () => {
  const state = after(draft.claimDraft(1), draft.flowStarted('request'), draft.setCategory({ category: 1 }));
  expect(formatListingInput(state)).toEqual({
    imgs: [],
    videos: [],
    imgs_desc: [],
    category: 1,
    location: null,
    show_parcel_info: false,
  });
});

it('forgets what the form of another category does not show', () => {
  const values = { beds: 2, rent_period: 3, price_2_payments: 9000, haveCommission: true, area: '120' };
  const typed = Object.entries(values).map(([field, value]) => draft.updateFieldValue({ field, value }));
  const choose = (id: number, fields: string[]) =>
    draft.setCategoryFields({ categoryFields: { id, ar: '', en: '', order: 1, fields } });
  const held = (state: object) => Object.keys(state).filter((key) => key in values);
  expect(held(after(...typed, choose(2, ['area', 'price_2_payments'])))).toEqual(['haveCommission', 'area']);
  expect(held(after(...typed, choose(101, ['area', 'beds'])))).toEqual(['beds', 'area']);
});

it('moves a photo with its caption', () => {
  const { imgs, imgs_desc } = after(...captioned, draft.moveImage({ from: 2, to: 0 }));
  expect(imgs.map(({ name }) => name)).toEqual(['c', 'a', 'b', 'd']);
  expect(imgs_desc).toEqual(['three', 'one', 'two', undefined]);
});

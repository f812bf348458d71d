import { configureStore } from '@reduxjs/toolkit';
import { appStore, setAppStore } from '@/app/core/store';
import { formatListingInput } from '@/app/domain';
import * as draft from '.';

const { draftReducer: reduce } = draft;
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

const startStore = () => {
  const reducer = { newListing: draft.newListingReducer };
  setAppStore(configureStore({ reducer }) as unknown as typeof appStore);
};

it('is kept for each flow and for its user alone', () => {
  startStore();
  const [request, edited] = [draft.draftOf('request'), draft.draftOf('edit-7')];
  const prices = () => [request.read().price, edited.read().price];
  request.set({ price: '900' });
  edited.set({ price: '500' });
  expect(prices()).toEqual(['900', '500']);
  edited.change(draft.emptyNewListing());
  // Whoever was a guest has signed in, out, and in again.
  for (const userId of [1, 1]) appStore.dispatch(draft.claimDrafts(userId));
  expect(prices()).toEqual(['900', undefined]);
  appStore.dispatch(draft.claimDrafts(2));
  expect(prices()).toEqual([undefined, undefined]);
});

it('is set apart when its flow is begun anew while it is sent, and is there again when it was refused', async () => {
  startStore();
  const request = draft.draftOf('request');
  const priceOnFirstPage = () => {
    appStore.dispatch(draft.beginFlow('request'));
    return request.read().price;
  };
  let refuse = (_: Error) => {};
  request.set({ price: '900' });
  expect(priceOnFirstPage()).toBe('900');
  const sent = draft.markDraftSendingWhile('request', (own) => {
    own.set({ area: '120' });
    return new Promise((_, reject) => (refuse = reject));
  });
  expect(priceOnFirstPage()).toBeUndefined();
  request.set({ price: '500' });
  expect(priceOnFirstPage()).toBe('500');
  refuse(new Error('Refused'));
  await expect(sent).rejects.toThrow('Refused');
  await new Promise(setImmediate);
  expect(priceOnFirstPage()).toBe('500');
  request.change(draft.emptyNewListing());
  expect(priceOnFirstPage()).toBe('900');
  expect(request.read().area).toBe('120');
});

it('sends no instalments with a monthly rent', () => {
  const values = { rent_period: 2, price: '3000', price_2_payments: 36000 };
  const typed = Object.entries(values).map(([field, value]) => draft.updateFieldValue({ field, value }));
  expect(formatListingInput(after(...typed))).toMatchObject({ price: 3000, price_2_payments: null });
});

it('sends what the listing is made of, and nothing that serves the pages alone', () => {
  const sent = { at: 1, listing: {} };
  const state = after(
    draft.setCategory({ category: 1 }),
    draft.updateFieldValue({ field: 'sent', value: sent }),
  );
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

it('makes a photo the cover with its caption', () => {
  const { imgs, imgs_desc } = after(...captioned, draft.makeCover({ order: 2 }));
  expect(imgs.map(({ name }) => name)).toEqual(['c', 'a', 'b', 'd']);
  expect(imgs_desc).toEqual(['three', 'one', 'two', undefined]);
});

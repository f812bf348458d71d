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
])('deletes a photo, identified by %s, together with its caption', (_, img) => {
  const { imgs, imgs_desc } = after(...captioned, draft.deleteImage({ img }));
  expect(imgs.map(({ name }) => name)).toEqual(['a', 'c', 'd']);
  expect(imgs_desc).toEqual(['one', 'three']);
});

it('sends null for photos without a caption', () => {
  const state = after(draft.updateImageDesc({ order: 2, text: 'garden' }));
  expect(formatListingInput(state).imgs_desc).toEqual([null, null, 'garden']);
});

const startStore = () => {
  const reducer = { newListing: draft.newListingReducer };
  setAppStore(configureStore({ reducer }) as unknown as typeof appStore);
};

it('keeps a separate draft for each flow, and only for one user', () => {
  startStore();
  const [request, edited] = [
    draft.getCurrentDraftAccessor('request'),
    draft.getCurrentDraftAccessor('edit-7'),
  ];
  const prices = () => [request.read().price, edited.read().price];
  request.set({ price: '900' });
  edited.set({ price: '500' });
  expect(prices()).toEqual(['900', '500']);
  edited.change(draft.emptyNewListing());
  // A guest signs in, signs out, and signs in again.
  for (const userId of [1, 1]) appStore.dispatch(draft.clearDraftsOfOtherUser(userId));
  expect(prices()).toEqual(['900', undefined]);
  appStore.dispatch(draft.clearDraftsOfOtherUser(2));
  expect(prices()).toEqual([undefined, undefined]);
});

it('a flow that starts again shows an empty draft while the first draft is being sent, and the first draft again after its rejection', async () => {
  startStore();
  const request = draft.getCurrentDraftAccessor('request');
  const priceOnFirstPage = () => {
    appStore.dispatch(draft.startOrResumeDraft('request'));
    return request.read().price;
  };
  let refuse = (_: Error) => {};
  request.set({ price: '900' });
  expect(priceOnFirstPage()).toBe('900');
  const result = draft.sendCurrentDraft('request', (sentDraft) => {
    sentDraft.set({ area: '120' });
    return new Promise((_, reject) => (refuse = reject));
  });
  expect(priceOnFirstPage()).toBeUndefined();
  request.set({ price: '500' });
  expect(priceOnFirstPage()).toBe('500');
  refuse(new Error('Refused'));
  await expect(result).rejects.toThrow('Refused');
  await new Promise(setImmediate);
  expect(priceOnFirstPage()).toBe('500');
  request.change(draft.emptyNewListing());
  expect(priceOnFirstPage()).toBe('900');
  expect(request.read().area).toBe('120');
});

it('sends no installment prices with a monthly rent', () => {
  const values = { rent_period: 2, price: '3000', price_2_payments: 36000 };
  const actions = Object.entries(values).map(([field, value]) => draft.updateFieldValue({ field, value }));
  expect(formatListingInput(after(...actions))).toMatchObject({ price: 3000, price_2_payments: null });
});

it('sends the data of the listing, without values that only the screens need', () => {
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

it('clears values that the form of a newly chosen category does not show', () => {
  const values = { beds: 2, rent_period: 3, price_2_payments: 9000, haveCommission: true, area: '120' };
  const actions = Object.entries(values).map(([field, value]) => draft.updateFieldValue({ field, value }));
  const choose = (id: number, fields: string[]) =>
    draft.setCategoryFields({ categoryFields: { id, ar: '', en: '', order: 1, fields } });
  const getFilledKeys = (state: object) => Object.keys(state).filter((key) => key in values);
  expect(getFilledKeys(after(...actions, choose(2, ['area', 'price_2_payments'])))).toEqual([
    'haveCommission',
    'area',
  ]);
  expect(getFilledKeys(after(...actions, choose(101, ['area', 'beds'])))).toEqual(['beds', 'area']);
});

it('moves a photo to the first position together with its caption', () => {
  const { imgs, imgs_desc } = after(...captioned, draft.makeCover({ order: 2 }));
  expect(imgs.map(({ name }) => name)).toEqual(['c', 'a', 'b', 'd']);
  expect(imgs_desc).toEqual(['three', 'one', 'two', undefined]);
});

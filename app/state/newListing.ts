import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isDailyRentCategories } from '@/app/core/helpers';
import { type DraftCategory, type DraftNotes, fields } from '@/app/domain';

/** A photo or the video of the draft. */
export interface DraftMediaItem {
  /** Stays the same for as long as the draft holds it. */
  id?: string;
  /** Where the file lies on the device; what comes from a published listing has none. */
  localPath?: string;
  /** The stored file's, once it is there. */
  name?: string;
  mime?: string;
  height?: number;
  thumbnail?: string;
  isUploading?: boolean;
  /** The app was ended before it was sent. */
  isCutOff?: boolean;
  /** Belongs to the published listing that is being edited. */
  edit?: boolean;
}

/** Besides these members it holds the value of each field of the form under the field's own key. */
export interface NewListingState extends DraftNotes {
  imgs: DraftMediaItem[];
  videos: DraftMediaItem[];
  /** The caption at each photo's position. */
  imgs_desc: (string | undefined)[];
  category: number;
  location: { lat: number; lng: number } | null;
  show_parcel_info: boolean;
  [field: string]: unknown;
}

/** The pages of the ordinary way to add a listing. */
export const ADDING_STEPS = 7;
/** The steps for a listing that the regulator has licensed. */
export const REGA_ADDING_STEPS = 6;
/** The steps for publishing it again, under another license. */
export const REGA_REPLICATION_STEPS = 2;

export const MAX_UPLOAD_IMAGE_SIZE = 30;
/** The longest video, in seconds. */
export const MAX_DURATION = 60;

export const emptyDraft: NewListingState = {
  imgs: [],
  videos: [],
  imgs_desc: [],
  category: -1,
  categoryFields: null,
  location: null,
  region: null,
  address: null,
  show_parcel_info: false,
  agreeToTerms: false,
  licenseConfig: null,
  regaDetails: null,
  isRegaAdding: false,
  licenseNumber: null,
  advertiserId: null,
};

const instalments = ['price_2_payments', 'price_4_payments', 'price_12_payments'];
const commission = ['haveCommission', 'commission_type', 'commission_percentage', 'commission_amount'];

function hiddenKeys({ id, fields: shown }: DraftCategory) {
  const hidden = fields.map((field): string => field.id).filter((key) => !shown.includes(key));
  return [
    ...hidden,
    ...(shown.includes('rent_period') ? [] : [...instalments, 'haveInstallments']),
    ...(isDailyRentCategories(id) ? commission : []),
  ];
}

const slice = createSlice({
  name: 'newListing',
  initialState: emptyDraft,
  reducers: {
    emptyNewListing: () => emptyDraft,
    addImages: (state, { payload }: PayloadAction<Pick<NewListingState, 'imgs'>>) => {
      state.imgs.push(...payload.imgs);
    },
    updateImages: (state, { payload }: PayloadAction<Pick<NewListingState, 'imgs'>>) => {
      state.imgs = payload.imgs;
    },
    updateImage: (
      state,
      { payload: { img, newImage } }: PayloadAction<{ img: DraftMediaItem; newImage: DraftMediaItem }>,
    ) => {
      state.imgs = state.imgs.map((held) => (held.localPath === img.localPath ? newImage : held));
    },
    /** Each photo keeps its caption. */
    makeCover: (state, { payload: { order } }: PayloadAction<{ order: number }>) => {
      const captions = state.imgs.map((_, position) => state.imgs_desc[position]);
      state.imgs.unshift(...state.imgs.splice(order, 1));
      captions.unshift(...captions.splice(order, 1));
      state.imgs_desc = captions;
    },
    deleteImage: (state, { payload: { img } }: PayloadAction<{ img: DraftMediaItem }>) => {
      const key = img.name ? 'name' : 'localPath';
      const position = state.imgs.findIndex((held) => held[key] === img[key]);
      if (position < 0) return;
      state.imgs.splice(position, 1);
      state.imgs_desc.splice(position, 1);
    },
    updateImageDesc: (state, { payload }: PayloadAction<{ order: number; text: string }>) => {
      // Written whole: a list with holes would be shorter than its last caption's place.
      const length = Math.max(state.imgs_desc.length, payload.order + 1);
      state.imgs_desc = Array.from({ length }, (_, order) =>
        order === payload.order ? payload.text : state.imgs_desc[order],
      );
    },
    addVideos: (state, { payload }: PayloadAction<Pick<NewListingState, 'videos'>>) => {
      state.videos = payload.videos;
    },
    deleteVideos: (state) => {
      state.videos = [];
    },
    setCategory: (state, { payload }: PayloadAction<Pick<NewListingState, 'category'>>) => {
      state.category = payload.category;
    },
    // Values that the category's form does not show would be sent unseen.
    setCategoryFields: (state, { payload }: PayloadAction<Pick<NewListingState, 'categoryFields'>>) => {
      state.categoryFields = payload.categoryFields;
      if (!payload.categoryFields) return;
      for (const key of hiddenKeys(payload.categoryFields)) delete state[key];
    },
    updateLicenseConfig: (state, { payload }: PayloadAction<Pick<NewListingState, 'licenseConfig'>>) => {
      state.licenseConfig = payload.licenseConfig;
    },
    updateFieldValue: (state, { payload }: PayloadAction<{ field: string; value: unknown }>) => {
      state[payload.field] = payload.value;
    },
    updateListingLocation: (state, { payload }: PayloadAction<Pick<NewListingState, 'location'>>) => {
      state.location = payload.location;
    },
    updateListingAddress: (state, { payload }: PayloadAction<Pick<NewListingState, 'address'>>) => {
      state.address = payload.address;
    },
    updateNewListingRegion: (state, { payload }: PayloadAction<Pick<NewListingState, 'region'>>) => {
      state.region = payload.region;
    },
    updateShowParcelInfo: (state, { payload }: PayloadAction<{ showParcelInfo: boolean }>) => {
      state.show_parcel_info = payload.showParcelInfo;
    },
    updateTermsAgreement: (state, { payload }: PayloadAction<Pick<NewListingState, 'agreeToTerms'>>) => {
      state.agreeToTerms = payload.agreeToTerms;
    },
    updateRegaDetails: (state, { payload }: PayloadAction<Pick<NewListingState, 'regaDetails'>>) => {
      state.regaDetails = payload.regaDetails;
    },
    updateIsRega: (state, { payload }: PayloadAction<Pick<NewListingState, 'isRegaAdding'>>) => {
      state.isRegaAdding = payload.isRegaAdding;
    },
    updateDeedDetails: (
      state,
      { payload }: PayloadAction<{ details: Pick<NewListingState, 'validatedDeedDetails'> }>,
    ) => {
      state.validatedDeedDetails = payload.details.validatedDeedDetails;
    },
    updateVirtualTourLink: (state, { payload }: PayloadAction<{ tourLink: string }>) => {
      state.virtual_tour_link = payload.tourLink;
    },
  },
});

export const {
  emptyNewListing,
  addImages,
  updateImages,
  updateImage,
  makeCover,
  deleteImage,
  updateImageDesc,
  addVideos,
  deleteVideos,
  setCategory,
  setCategoryFields,
  updateLicenseConfig,
  updateFieldValue,
  updateListingLocation,
  updateListingAddress,
  updateNewListingRegion,
  updateShowParcelInfo,
  updateTermsAgreement,
  updateRegaDetails,
  updateIsRega,
  updateDeedDetails,
  updateVirtualTourLink,
} = slice.actions;

/** What the actions above do to one draft. */
export const draftReducer = slice.reducer;
export type DraftAction = ReturnType<(typeof slice.actions)[keyof typeof slice.actions]>;

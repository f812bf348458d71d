import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isDailyRentCategories } from '@/app/core/helpers';
import { type DraftCategory, type DraftFormState, fields } from '@/app/domain';

/** A photo or the video of the draft. */
export interface DraftMediaItem {
  /** Identifies the file in the draft. Never changes. */
  id?: string;
  /** Path on the device. Undefined for files of an already published listing. */
  localPath?: string;
  /** File name on the server. Undefined until the upload has finished. */
  name?: string;
  mime?: string;
  height?: number;
  thumbnail?: string;
  isUploading?: boolean;
  /** True if the app ended before the upload had finished. */
  isCutOff?: boolean;
  /** True if the file belongs to the published listing that is being edited. */
  edit?: boolean;
}

/**
 * Data of a listing draft. Besides these fields, it contains the value of each form field under the field's
 * key.
 */
export interface NewListingState extends DraftFormState {
  imgs: DraftMediaItem[];
  videos: DraftMediaItem[];
  /** Captions, in the same order as the photos. */
  imgs_desc: (string | undefined)[];
  category: number;
  location: { lat: number; lng: number } | null;
  show_parcel_info: boolean;
  [field: string]: unknown;
}

/** Number of steps in the regular flow for adding a listing. */
export const ADDING_STEPS = 7;
/** Number of steps for adding a listing that already has a license from the regulator. */
export const REGA_ADDING_STEPS = 6;
/** Number of steps for publishing a listing again under another license. */
export const REGA_REPLICATION_STEPS = 2;

export const MAX_UPLOAD_IMAGE_SIZE = 30;
/** Maximum length of a video, in seconds. */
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

const installmentKeys = ['price_2_payments', 'price_4_payments', 'price_12_payments'];
const commissionKeys = ['haveCommission', 'commission_type', 'commission_percentage', 'commission_amount'];

function hiddenKeys({ id, fields: shown }: DraftCategory) {
  const hidden = fields.map((field): string => field.id).filter((key) => !shown.includes(key));
  return [
    ...hidden,
    ...(shown.includes('rent_period') ? [] : [...installmentKeys, 'haveInstallments']),
    ...(isDailyRentCategories(id) ? commissionKeys : []),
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
      state.imgs = state.imgs.map((image) => (image.localPath === img.localPath ? newImage : image));
    },
    /** Moves a photo to the first position. Each photo keeps its caption. */
    makeCover: (state, { payload: { order } }: PayloadAction<{ order: number }>) => {
      const captions = state.imgs.map((_, position) => state.imgs_desc[position]);
      state.imgs.unshift(...state.imgs.splice(order, 1));
      captions.unshift(...captions.splice(order, 1));
      state.imgs_desc = captions;
    },
    deleteImage: (state, { payload: { img } }: PayloadAction<{ img: DraftMediaItem }>) => {
      const key = img.name ? 'name' : 'localPath';
      const position = state.imgs.findIndex((image) => image[key] === img[key]);
      if (position < 0) return;
      state.imgs.splice(position, 1);
      state.imgs_desc.splice(position, 1);
    },
    updateImageDesc: (state, { payload }: PayloadAction<{ order: number; text: string }>) => {
      // Create a full-length array without holes, so that each caption stays at the position of its photo.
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
    // Also deletes values of fields that the category's form doesn't show. Otherwise they would be sent
    // without the user's knowledge.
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

/**
 * Reducer for the data of a single draft. The store holds several drafts, which `newListingReducer` manages.
 */
export const draftReducer = slice.reducer;
export type DraftAction = ReturnType<(typeof slice.actions)[keyof typeof slice.actions]>;

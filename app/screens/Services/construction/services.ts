/** The services of the construction partners, with the text keys of their titles and introductions. */
export const constructionServices = {
  construction: { title: 'building_and_construction', intro: 'building_construction_message' },
  engineering_drawing: { title: 'engineering_drawing', intro: 'building_construction_message' },
  construction_supervision: { title: 'construction_supervision', intro: 'construction_supervision_message' },
  consultation: { title: 'consultation', intro: 'consultation_message' },
  interior_design: { title: 'interior_design', intro: 'building_construction_message' },
} as const;

export type ConstructionService = keyof typeof constructionServices;

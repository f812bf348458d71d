export const awareness = {
  awareness_1: { ar: 'Awareness 1', en: 'Awareness 1' },
  awareness_2: { ar: 'Awareness 2', en: 'Awareness 2' },
  awareness_3: { ar: 'Awareness 3', en: 'Awareness 3' },
  awareness_4: { ar: 'Awareness 4', en: 'Awareness 4' },
  awareness_5: { ar: 'Awareness 5', en: 'Awareness 5' },
  awareness_6: { ar: 'Awareness 6', en: 'Awareness 6' },
};

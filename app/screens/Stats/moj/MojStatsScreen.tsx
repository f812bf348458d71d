/** Its figures have no form yet. */
export const MojStatsScreen = () => null;

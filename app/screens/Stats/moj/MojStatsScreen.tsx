/** Empty: how its figures are shown is not decided yet. */
export const MojStatsScreen = () => null;

/** Renders nothing, because the content of the advanced statistics is not decided yet. */
export const MojStatsScreen = () => null;

export const dayInMilliseconds = 86400000;
export const unixTimestampToDate = (seconds: number) => new Date(seconds * 1000);

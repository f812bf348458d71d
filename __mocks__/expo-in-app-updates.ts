// Its native classes exist on a device only.
export const startUpdate = async () => false;

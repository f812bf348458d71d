// Its native classes exist on a device only.
export const requestPermissionsAsync = async () => ({ status: 'granted', granted: true });
export const getPermissionsAsync = requestPermissionsAsync;

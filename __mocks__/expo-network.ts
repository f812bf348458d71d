// A device with a connection.
export const getNetworkStateAsync = async () => ({ isConnected: true, isInternetReachable: true });
export const addNetworkStateListener = () => ({ remove() {} });

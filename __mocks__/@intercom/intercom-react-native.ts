import { NativeModules } from 'react-native';

const mockSuccess = () => jest.fn(async () => true);

NativeModules.IntercomModule = {
  initialize: mockSuccess(),
  setUserHash: mockSuccess(),
  loginUserWithUserAttributes: mockSuccess(),
  updateUser: mockSuccess(),
  logout: mockSuccess(),
  presentIntercom: mockSuccess(),
  getUnreadConversationCount: jest.fn(async () => 0),
  sendTokenToIntercom: mockSuccess(),
};
NativeModules.IntercomEventEmitter = {
  UNREAD_COUNT_CHANGE_NOTIFICATION: 'unread',
  startEventListeners() {},
  removeEventListener() {},
};

module.exports = jest.requireActual('@intercom/intercom-react-native');

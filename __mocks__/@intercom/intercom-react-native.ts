import { NativeModules } from 'react-native';

const done = () => jest.fn(async () => true);

NativeModules.IntercomModule = {
  initialize: done(),
  setUserHash: done(),
  loginUserWithUserAttributes: done(),
  updateUser: done(),
  logout: done(),
  presentIntercom: done(),
  getUnreadConversationCount: jest.fn(async () => 0),
  sendTokenToIntercom: done(),
};
NativeModules.IntercomEventEmitter = {
  UNREAD_COUNT_CHANGE_NOTIFICATION: 'unread',
  startEventListeners() {},
  removeEventListener() {},
};

module.exports = jest.requireActual('@intercom/intercom-react-native');

import { View, type ViewProps } from 'react-native';

export const WebView = (props: ViewProps) => <View {...props} />;
export default WebView;

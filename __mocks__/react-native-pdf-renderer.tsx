import { View, type ViewProps } from 'react-native';

export default (props: ViewProps) => <View {...props} />;

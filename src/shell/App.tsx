import { View } from 'react-native';
import { imageConstants } from '../core/imageConstants';
import { appConstants } from '../core/appConstants';
import { Picture } from './widgets/Picture';
import { Text } from './widgets/Text';

export function App() {
  return (
    <View>
      <Picture source={imageConstants.HalwenLogoSVG2} width={166} height={22} />
      <Text>{appConstants.SignIn}</Text>
    </View>
  );
}

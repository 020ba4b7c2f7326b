import { View } from 'react-native';
import { Header } from '../../shell/header/Header';

export function LoginPage() {
  return (
    <View style={{ flex: 1 }}>
      <Header />
    </View>
  );
}

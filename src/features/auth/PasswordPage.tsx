import { View } from 'react-native';
import { Header } from '../../shell/header/Header';

export function PasswordPage() {
  return (
    <View style={{ flex: 1 }}>
      <Header back />
    </View>
  );
}

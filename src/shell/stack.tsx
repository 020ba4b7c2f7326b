/** On the phone its own stack; the web page has one that a browser slides by itself. */
export { createNativeStackNavigator as createStackNavigator } from '@react-navigation/native-stack';

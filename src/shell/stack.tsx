/** On the phone the library's stack; the web page has a lighter one of its own. */
export { createStackNavigator } from '@react-navigation/stack';

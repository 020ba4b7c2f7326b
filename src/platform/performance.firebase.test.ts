import { startHttpMetric, startScreenTrace, startTrace } from './performance.firebase';

jest.mock('@react-native-firebase/perf', () => ({
  getPerformance() {
    throw new Error('No Firebase App has been created');
  },
}));

test('requests and screens that Firebase cannot measure go on', () => {
  startHttpMetric('https://halwen.example/rest', 'GET').stop(200, 'application/json');
  const trace = startTrace('LoginPage');
  trace.putAttribute('user', 'App User');
  trace.putMetric('credits', 30);
  trace.stop();
  startScreenTrace('LoginPage')?.stop();
});

const { firebaseFiles } = require('./settings/read');

const unlinked = Object.entries(firebaseFiles()).filter(([, file]) => !file);
const platforms = Object.fromEntries(unlinked.map(([system]) => [system, null]));

/** Without a Firebase project in the settings, nothing of Firebase becomes part of the app. */
module.exports = {
  dependencies: Object.fromEntries(
    ['analytics', 'app', 'perf', 'remote-config'].map((name) => [`@react-native-firebase/${name}`, { platforms }]),
  ),
};

const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, resolve } = require('node:path');

const development = join(__dirname, 'development.json');

/**
 * The file that a build takes its settings from: what HALWEN_SETTINGS names, else the development values. A production
 * build must name its own file, and that file must hold every setting.
 */
function settingsFile() {
  const named = process.env.HALWEN_SETTINGS;
  if (!named && process.env.NODE_ENV === 'production') {
    throw new Error('HALWEN_SETTINGS is missing: name the file that holds the settings of this build.');
  }
  const file = named ? resolve(named) : development;
  if (!existsSync(file)) throw new Error(`HALWEN_SETTINGS: there is no file ${file}`);
  const given = JSON.parse(readFileSync(file, 'utf8'));
  const missing = Object.keys(JSON.parse(readFileSync(development, 'utf8'))).filter((name) => !given[name]);
  if (missing.length) throw new Error(`${file} lacks the settings ${missing.join(', ')}`);
  return file;
}

const readSettings = () => JSON.parse(readFileSync(settingsFile(), 'utf8'));

/** What must stand in the file of a Firebase project. With other values an iPhone closes the app as it starts. */
const firebaseMarks = {
  firebaseAndroid: [/"mobilesdk_app_id": *"1:\d+:android:[0-9a-f]+"/],
  firebaseIos: [/<string>1:\d+:ios:[0-9a-f]+<\/string>/, /<string>A[\w-]{38}<\/string>/],
};

/** The file of the Firebase project that a setting names, seen from the settings file; undefined for "none". */
function firebaseFile(setting) {
  const name = readSettings()[setting];
  if (name === 'none') return undefined;
  const file = resolve(dirname(settingsFile()), name);
  if (!existsSync(file)) throw new Error(`${setting}: there is no file ${file}`);
  const content = readFileSync(file, 'utf8');
  if (firebaseMarks[setting].every((mark) => mark.test(content))) return file;
  throw new Error(`${setting}: ${file} is not what Firebase's console gives out for this system`);
}

/** The phones whose builds are linked to a Firebase project, with its file. */
const firebaseFiles = () => ({ android: firebaseFile('firebaseAndroid'), ios: firebaseFile('firebaseIos') });

module.exports = { settingsFile, readSettings, firebaseFiles };

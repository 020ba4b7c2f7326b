const { existsSync, readFileSync } = require('node:fs');
const { join, resolve } = require('node:path');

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

module.exports = { settingsFile, readSettings: () => JSON.parse(readFileSync(settingsFile(), 'utf8')) };

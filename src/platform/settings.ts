import values from 'halwen-settings';
import { serverOrigin } from './serverOrigin';

/**
 * What differs between one deployment and another, secrets included. The build takes it from the file that
 * HALWEN_SETTINGS names (settings/read.js). Development values name the local back end as "{origin}" and "{host}".
 */
export const settings = Object.fromEntries(
  Object.entries(values).map(([name, value]) => [
    name,
    value.replace('{origin}', serverOrigin).replace('{host}', serverOrigin.replace(/^https?:\/\//, '')),
  ]),
) as typeof values;

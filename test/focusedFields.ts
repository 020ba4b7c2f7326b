import { TextInput } from 'react-native';

/** The names of the fields that the app has given the cursor, in turn. */
export const focusedFields = () =>
  jest
    .mocked(TextInput.prototype.focus)
    .mock.contexts.map((field) => (field as unknown as TextInput).props['aria-label']);

import type { CSSProperties } from 'react';
import { dateDigits, readDate } from './calendarDate';
import type { DatePickerProps } from './datePicker';

export const isOwnDialog = false;

const inputText = (date?: Date) => date && dateDigits(date).replace(/(....)(..)(..)/, '$1-$2-$3');

/** The browser's own field, so that a year long ago can be typed as well as picked. */
export function DatePicker({ label, value, minimumDate, maximumDate, onChange }: DatePickerProps) {
  return (
    <input
      type="date"
      aria-label={label}
      defaultValue={inputText(value)}
      min={inputText(minimumDate) ?? '1900-01-01'}
      max={inputText(maximumDate)}
      onChange={({ target }) => onChange(target.validity.valid ? readDate(target.value) : undefined)}
      style={look}
    />
  );
}

const look: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: 48,
  padding: '0 16px',
  border: '1px solid #CCDEEE',
  borderRadius: 8,
  font: '16px Roboto-Regular, sans-serif',
  color: '#222222',
  background: '#ffffff',
};

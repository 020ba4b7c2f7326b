import DateTimePicker from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';

export type DatePickerProps = {
  label: string;
  /** The date to begin from. */
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Runs at every change; without a date while what stands there is none that may be chosen. */
  onChange: (date?: Date) => void;
  /** Only where the picker is a dialog of its own. */
  onCancel?: () => void;
};

/** Android's picker is a whole dialog, which reports the confirmed date alone. */
export const isOwnDialog = Platform.OS === 'android';

export function DatePicker({ label, onChange, onCancel, ...dates }: DatePickerProps) {
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      aria-label={label}
      {...dates}
      onValueChange={(_event, date) => onChange(date)}
      onDismiss={onCancel}
    />
  );
}

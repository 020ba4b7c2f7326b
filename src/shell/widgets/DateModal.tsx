import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { DatePicker, isOwnDialog } from '../../platform/datePicker';
import { heightPx } from '../sizing';
import { CustomButton } from './CustomButton';
import { FieldError } from './LiveRegion';
import { OverlaySheet } from './OverlaySheet';
import { openSheet } from './openSheet';

type DateModalProps = {
  label: string;
  /** The date to begin from: what the field shows, or a likely one while it is empty. */
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

/** Asks for a date; undefined when the customer left without one. */
export function askDate(question: Omit<DateModalProps, 'onConfirm' | 'onCancel'>) {
  if (isOwnDialog) Keyboard.dismiss(); // it would come back after the dialog
  return openSheet<Date>((answer) => <DateModal {...question} onConfirm={answer} onCancel={() => answer()} />);
}

function DateModal({ label, value, minimumDate, maximumDate, onConfirm, onCancel }: DateModalProps) {
  const [start] = useState(() => within(value, minimumDate, maximumDate));
  const [date, setDate] = useState<Date | undefined>(start);
  const [hasError, setHasError] = useState(false);
  const confirm = (picked?: Date) => (picked ? onConfirm(picked) : setHasError(true));

  const picker = { label, value: start, minimumDate, maximumDate };
  if (isOwnDialog) return <DatePicker {...picker} onChange={confirm} onCancel={onCancel} />;
  return (
    <OverlaySheet modalVisible heading={label} enableAutoHeight="auto" closeModal={onCancel}>
      <View style={styles.content}>
        <DatePicker {...picker} onChange={setDate} />
        <FieldError>{hasError && !date && errorConstants.PleaseProvideYour + label}</FieldError>
        <CustomButton width="100%" marginTop={heightPx(24)} onPress={() => confirm(date)}>
          {appConstants.Done}
        </CustomButton>
      </View>
    </OverlaySheet>
  );
}

/** The nearest date that may be chosen. */
function within(date: Date, earliest = date, latest = date) {
  if (date < earliest) return earliest;
  return date > latest ? latest : date;
}

const styles = StyleSheet.create({ content: { paddingVertical: heightPx(24) } });

/*
 * Shows a television account as a card that unfolds when pressed. Closed, it gives the holder and
 * the account number; open, it lists labelled facts in their place. Whether it is open is the
 * card's own state, so a newly mounted card starts closed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import type { UtilityDetails } from '../billRecords';
import { billTexts } from '../texts';

/** Whose television account is paid for; a press shows all that is known of it. */
export function AccountCard({ account }: { account: UtilityDetails }) {
  const [isOpen, setIsOpen] = useState(false);
  const styles = cardStyles(usePalette());
  // Without these defaults a missing member would turn up in the texts below as the word
  // "undefined".
  const { customerInitial = '', customerSurname = '', customerAccountNumber = '' } = account;
  // Trimming drops the space that is left over when the initial or the surname is missing.
  const holder = `${customerInitial} ${customerSurname}`.trim();
  // The labels are also the React keys of the open card, so no two rows may have the same one. A
  // row whose value is undefined stays in the list and shows an empty text.
  const rows = [
    [appConstants.CustomerName, holder],
    [billTexts.AccountNumber, customerAccountNumber],
    [appConstants.BillNumber, account.customerNumber],
    [appConstants.ReceiverName, account.utilityBiller],
    [billTexts.AccountStatus, account.customerAccountStatus],
  ];

  // The whole card is the button, and aria-expanded tells a screen reader which of the two states
  // it is in.
  return (
    <Touchable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.card}>
      <View style={styles.facts}>
        {isOpen ? (
          rows.map(([label, value = '']) => (
            <View key={label}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))
        ) : (
          <View>
            <Text style={styles.holder}>{holder}</Text>
            <Text style={styles.label}>{`${appConstants.Account} ${customerAccountNumber}`}</Text>
          </View>
        )}
      </View>
      <Picture
        source={isOpen ? imageConstants.ChevronUp : imageConstants.ChevronDown}
        width={widthPx(24)}
        height={widthPx(24)}
      />
    </Touchable>
  );
}

/**
 * The facts take all the width that is left, which keeps the chevron at the end of the row however
 * short the texts are.
 */
const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      padding: widthPx(16),
      flexDirection: 'row',
      gap: widthPx(12),
      borderRadius: 8,
      backgroundColor: palette.Gray300,
    },
    facts: { flex: 1, gap: heightPx(12) },
    holder: { ...typeScale.button, color: palette.PrimaryDarkColor },
    label: { ...typeScale.small, color: palette.Gray700 },
    value: { ...typeScale.lead, color: palette.PrimaryDarkColor },
  }),
);

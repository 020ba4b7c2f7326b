/*
 * Lets someone choose how much to pay for a bill, a television account or a meter, and change a
 * saved one. The hook useSelectAmount supplies the amounts, the choice and the feedback, and
 * AmountChoice draws them under a heading that depends on fromPage. The present name of a saved
 * meter is state of AmountChoice: MeterHeading changes it, while the hook and RemoveLink receive
 * it from there. The page is keyed by its parameters, so other parameters start with fresh state
 * instead of the previous meter's name.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { moneyText } from '../../../core/money';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { IconButton } from '../../../shell/header/HeaderButtons';
import { type PageProps, useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { AmountPills } from '../../../shell/widgets/AmountPills';
import { Feedback } from '../../../shell/widgets/Feedback';
import { Indicator } from '../../../shell/widgets/Indicator';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { showToast } from '../../../shell/widgets/toast';
import { Touchable } from '../../../shell/widgets/Touchable';
import type { SelectAmountParams } from '../routes';
import { SupportedBy } from '../SupportedBy';
import { billTexts } from '../texts';
import { AccountCard } from './AccountCard';
import { leastAmount } from './amounts';
import { removeBiller, renameMeter } from './savedBiller';
import { useSelectAmount } from './useSelectAmount';

/** How much is paid for a bill, an account or a meter. What is paid for may change while the page is open. */
export const SelectAmountPage = ({ route: { params } }: PageProps<'SelectAmountPage'>) => (
  <AmountChoice key={JSON.stringify(params)} params={params} />
);

function AmountChoice({ params }: { params: SelectAmountParams }) {
  // Set only for a meter that was saved before; this also narrows the type, so that MeterHeading
  // can take it.
  const saved = params.fromPage === 'prepaidMeter' && params.oldmeter ? params : undefined;
  // The parameters give only the first value. After a renaming this state is ahead of them, so
  // read the name from here and not from params.
  const [name, setName] = useState(saved?.meterName);
  const newMeter = params.fromPage === 'prepaidMeter' && !params.oldmeter ? params.billerName : undefined;
  // At most one of the two names exists, as a meter is either saved or new. For a bill or an
  // account both are undefined.
  const { amounts, chosen, choose, retry, feedback } = useSelectAmount(params, name ?? newMeter);
  const palette = usePalette();
  const styles = pageStyles(palette);
  // Added to the bottom padding, so that the last row can be scrolled clear of the system's own
  // bar.
  const { bottom } = useSafeAreaInsets();

  // Retry appears only when loading has ended without amounts; while it lasts there are neither
  // pills nor a link. The link to remove needs a pk that isn't empty, and SupportedBy takes its
  // place otherwise.
  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite}>
        <Indicator activeIndex={2} width={widthPx(23.5)} backgroundColor={palette.GrayWhite} />
      </Header>
      <PageScroll contentContainerStyle={[styles.content, { paddingBottom: heightPx(24) + bottom }]}>
        {saved ? <MeterHeading meter={saved} name={name ?? ''} onRename={setName} /> : <Heading params={params} />}
        {params.fromPage === 'payDsTV' && <AccountCard account={params.billData.dataResponse} />}
        {amounts && (
          <AmountPills
            aria-label={appConstants.SelectAmountToPay}
            amounts={amounts}
            chosen={chosen}
            onChoose={choose}
          />
        )}
        {!amounts && !feedback.isLoading && (
          <TextLink role="button" onPress={retry}>
            {appConstants.Retry}
          </TextLink>
        )}
        {'pk' in params && params.pk ? <RemoveLink params={params} pk={params.pk} name={name} /> : <SupportedBy />}
      </PageScroll>
      <Feedback {...feedback} bgColor={palette.Red900} />
    </View>
  );
}

function Heading({ params }: { params: SelectAmountParams }) {
  const styles = pageStyles(usePalette());
  const { SelectAmountToBuy, SelectAmountToPay, MinimumAmount, Due, YourAccount } = appConstants;
  // The note about rates is for bills and meters. An account gets the least amount due instead,
  // and only if the back end sent one: '150' is read as 15000 cents and then written out as money.
  return (
    <View style={styles.head}>
      <Text role="heading" isTitle style={styles.title}>
        {params.fromPage === 'prepaidMeter' ? SelectAmountToBuy : SelectAmountToPay}
      </Text>
      {params.fromPage !== 'payDsTV' && (
        <Text style={styles.note}>{appConstants.SelectTheAmountYouWouldLikeToPayRateAreSubjectToProviders}</Text>
      )}
      {params.fromPage === 'payDsTV' && !!params.billData.dataResponse.minAmount && (
        <Text style={styles.note}>
          <Text style={styles.strong}>{`${MinimumAmount} ${moneyText(leastAmount(params))} ${Due}`}</Text>
          {` ${YourAccount}`}
        </Text>
      )}
    </View>
  );
}

/**
 * The member of the union whose oldmeter is true, so the meter's number and pk can be read without
 * checking the kind of payment again.
 */
type SavedMeter = Extract<SelectAmountParams, { oldmeter: true }>;

type MeterHeadingProps = { meter: SavedMeter; name: string; onRename: (name: string) => void };

function MeterHeading({ meter: { meterNumber, pk }, name, onRename }: MeterHeadingProps) {
  const navigation = useAppNavigation();
  const { Green900 } = usePalette();
  const styles = pageStyles(usePalette());
  // What was last typed in the sheet, kept apart from the name in force. If the sheet is closed
  // without saving, the heading stays as it was and the next opening begins with the typed text.
  const [typed, setTyped] = useState(name);
  const rename = async () => {
    // Nothing comes back when the sheet is closed, and without a pk it isn't opened at all.
    const renamed = pk && (await renameMeter({ pk, meterNumber, name: typed, onType: setTyped }));
    if (!renamed) return;
    // The saved meters have to be read again, so the page is left without showing the new name.
    if (renamed.done === 'gone') return navigation.goBack();
    // Hands the name up to AmountChoice, so that a payment or a removal after this uses it too.
    onRename(renamed.name);
    showToast({ message: billTexts.MeterRenamed, bgColor: Green900, isOfPage: true });
  };
  return (
    <View style={styles.head}>
      <View style={styles.named}>
        <Text role="heading" isTitle style={styles.title}>
          {name}
        </Text>
        {!!pk && (
          <View style={styles.rename}>
            <IconButton name={appConstants.Rename} picture={imageConstants.Edit} onPress={rename} />
          </View>
        )}
      </View>
      <Text style={styles.note}>{`${appConstants.SelectTheAmountYouWouldLikeToPayForMeter} ${meterNumber}.`}</Text>
    </View>
  );
}

/** `name`: that of a saved meter, as it is now. */
function RemoveLink({ params, pk, name = '' }: { params: SelectAmountParams; pk: string; name?: string }) {
  const navigation = useAppNavigation();
  const styles = pageStyles(usePalette());
  const isMeter = params.fromPage === 'prepaidMeter';
  // One member of the request serves both kinds: a meter is sent with its present name, an account
  // with its customer number.
  const customerFirstName = isMeter ? name : (params.billData.customerNumber ?? '');
  const remove = async () => {
    const done = await removeBiller({
      text: isMeter ? billTexts.removesMeter(name) : billTexts.removesAccount(customerFirstName),
      change: { action: 'delete', pk, customerFirstName },
    });
    // Closing the sheet gives undefined and an answer of 'done' keeps the entry; in both cases the
    // page stays open.
    if (done === 'gone') navigation.goBack();
  };
  return (
    <Touchable role="button" onPress={remove} style={styles.remove}>
      <Picture source={imageConstants.Deletered} width={widthPx(20)} height={widthPx(20)} />
      <Text style={styles.removeText}>{isMeter ? appConstants.RemoveMeter : appConstants.RemoveAccount}</Text>
    </Touchable>
  );
}

/**
 * The gap of the content spaces the sections, so one that isn't rendered leaves no hole. The title
 * may shrink, which lets a long meter name wrap instead of pushing the rename button off the row.
 */
const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { paddingTop: heightPx(8), paddingHorizontal: widthPx(16), gap: heightPx(24) },
    head: { gap: heightPx(4) },
    named: { flexDirection: 'row', alignItems: 'center', gap: widthPx(4) },
    title: { ...typeScale.title, flexShrink: 1, color: palette.PrimaryDarkColor },
    rename: { marginVertical: -6 }, // higher than a line of the title, which keeps its place
    note: { ...typeScale.body, color: palette.Gray800 },
    strong: { fontFamily: 'Roboto-Bold' },
    remove: {
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: widthPx(8),
    },
    removeText: { ...typeScale.link, color: palette.Red900 },
  }),
);

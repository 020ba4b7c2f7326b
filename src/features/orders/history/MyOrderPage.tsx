import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { isSignedIn } from '../../../core/signIn';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { type Outcome, useAction } from '../../../shell/useAction';
import { useIsVisitor } from '../../../shell/useIsVisitor';
import { Feedback } from '../../../shell/widgets/Feedback';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { SignInNotice } from '../../../shell/widgets/SignInNotice';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { ordersOf } from './historyLists';
import { askForHistory, type OrderHistory } from '../orderHistory';
import { orderTexts } from '../texts';

const kinds = [
  { name: appConstants.ShoppingOrders, category: appConstants.ShoppingOrders, picture: 'StoreFrontoh' },
  { name: appConstants.OTCOrders, category: appConstants.OTCOrders, picture: 'MedicalFileOh' },
  { name: appConstants.DigitalVouchers, category: appConstants.GiftVoucherOrders, picture: 'Digitaloh' },
] as const;

/** The three kinds of orders that a customer may have. */
export function MyOrderPage({ navigation }: PageProps<'MyOrderPage'>) {
  const [history, setHistory] = useState<OrderHistory>();
  const { start, feedback } = useAction();
  const isVisitor = useIsVisitor();
  const styles = pageStyles(usePalette());

  /** The kind that was asked for while there is no answer yet. */
  const wanted = useRef<string>(undefined);

  const show = (response: OrderHistory, category: string) =>
    navigation.navigate(pageConstants.MyCartOrdersPage, {
      response,
      ...ordersOf(response, category),
      ...(category === appConstants.OTCOrders && { orderType: category }),
    });
  const read = async (): Promise<Outcome | undefined> => {
    if (!(await isSignedIn())) return;
    const answer = await askForHistory();
    if (answer.fetch_status === 'Fail' || answer.errors) {
      const { PleaseTryAgain } = errorConstants;
      return { message: PleaseTryAgain, extraFunction: appConstants.Retry, onExtraFunction: () => start(read) };
    }
    setHistory(answer);
    if (wanted.current && navigation.isFocused()) show(answer, wanted.current);
  };
  const readFirst = useEffectEvent(() => start(read));
  useEffect(() => {
    readFirst();
  }, []);

  const open = (category: string) => {
    if (history) return show(history, category);
    wanted.current = category;
    start(read); // without an answer nobody knows whether there are any
  };

  return (
    <View style={styles.page}>
      <Header back cart>
        {appConstants.MyOrders}
      </Header>
      {isVisitor ? (
        <SignInNotice picture={imageConstants.CartImage} title={orderTexts.SignInForOrders} />
      ) : (
        <PageScroll contentContainerStyle={styles.rows}>
          {kinds.map(({ name, category, picture }) => (
            <LeadingRow
              key={name}
              isCard
              name={name}
              picture={imageConstants[picture]}
              pictureSize={40}
              onPress={() => open(category)}
            />
          ))}
        </PageScroll>
      )}
      <Feedback {...feedback} />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    rows: { paddingVertical: heightPx(8), paddingHorizontal: widthPx(16), gap: heightPx(8) },
  }),
);

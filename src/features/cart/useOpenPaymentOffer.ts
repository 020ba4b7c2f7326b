import { useEffect, useState } from 'react';
import { errorConstants } from '../../core/errorConstants';
import { pageConstants } from '../../core/pageConstants';
import { TrackError } from '../../platform/trackError';
import { openCartPayment } from '../../shell/openPayments';
import { useAppNavigation } from '../../shell/routes';
import { cartTexts } from './texts';

type PaymentPage = NonNullable<Awaited<ReturnType<typeof openCartPayment>>>;

export const openPayment = (navigation: ReturnType<typeof useAppNavigation>, page: PaymentPage) =>
  navigation.navigate(pageConstants.WebviewNavigator, { screen: pageConstants.PaymentPage, params: page });

/** What a message offers that refuses a cart since it is being paid for: the way to the page of that payment. */
export function useOpenPaymentOffer(message: string) {
  const navigation = useAppNavigation();
  const [page, setPage] = useState<PaymentPage>();
  const isRefusal = message === errorConstants.PaymentInProgressBasket;

  useEffect(() => {
    if (isRefusal) openCartPayment().then(setPage, TrackError);
  }, [isRefusal]);

  if (!isRefusal || !page) return {};
  return { extraFunction: cartTexts.OpenPayment, onExtraFunction: () => openPayment(navigation, page) };
}

import { useEffect, useEffectEvent } from 'react';
import { standWithNulls } from '../../../test/nullMembers';
import type { PageProps } from '../../shell/routes';
import { Feedback } from '../../shell/widgets/Feedback';
import { NewPerklineModal } from './NewPerklineModal';
import { PaymentMethodTable } from './paymentMethods';
import type { PaymentParams } from './routes';
import { usePayment } from './usePayment';

const Welcome = () => <NewPerklineModal canShow closeNewPerkline={() => {}} />;

/** Pays at once, and shows what there is to say. */
function Payment({ route }: PageProps<'SelectPaymentPage'>) {
  const { method, handleCards, redirectToWebView, feedback } = usePayment(route.params);
  const pay = useEffectEvent(redirectToWebView);
  useEffect(() => {
    if (method) pay();
    else handleCards(PaymentMethodTable[0]);
  }, [method, handleCards]);
  return <Feedback {...feedback} />;
}

standWithNulls({ SuccessPage: async () => Welcome }, { SuccessPage: undefined });

describe.each<[string, PaymentParams]>([
  ['a fine', { fromPage: 'trafficFine', totalAmount: '350.75', billData: { noticeNumber: '91100001' } }],
  [
    'vouchers',
    {
      fromPage: 'digitalVouchers',
      recipients: [{ recipientname: 'Sam', recipientphone: '831234567', voucherAmount: 250 }],
      customerName: 'Thandi',
      customerEmail: 'thandi@example.com',
      totalVoucherAmount: 250,
    },
  ],
])('for %s', (_case, params) => {
  standWithNulls({ SelectPaymentPage: async () => Payment }, { SelectPaymentPage: params });
});

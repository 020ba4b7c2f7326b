import type { PageTable } from '../../shell/routes';

export const paymentPages = {
  SuccessPage: async () => (await import('./SuccessPage')).SuccessPage,
  SelectPaymentPage: async () => (await import('./SelectPaymentPage')).SelectPaymentPage,
  PaymentPage: async () => (await import('./PaymentPage')).PaymentPage,
  WebviewPage: async () => (await import('./WebviewPage')).WebviewPage,
  CreateVoucherPage: async () => (await import('./vouchers/CreateVoucherPage')).CreateVoucherPage,
  DigitalVouchersPage: async () => (await import('./vouchers/DigitalVouchersPage')).DigitalVouchersPage,
} satisfies PageTable;

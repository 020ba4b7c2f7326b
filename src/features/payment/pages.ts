import type { PageTable } from '../../shell/routes';

export const paymentPages = {
  SuccessPage: async () => (await import('./SuccessPage')).SuccessPage,
  PaymentPage: async () => (await import('./PaymentPage')).PaymentPage,
  WebviewPage: async () => (await import('./WebviewPage')).WebviewPage,
} satisfies PageTable;

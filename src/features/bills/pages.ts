/*
 * Maps the route names of the bills feature to functions that import the page when called, so a
 * page's module isn't loaded by reading this table. The satisfies check holds the table to
 * PageTable, yet keeps its exact keys in the type.
 */
import type { PageTable } from '../../shell/routes';

export const billsPages = {
  BillsAndPrepaidPage: async () => (await import('./BillsAndPrepaidPage')).BillsAndPrepaidPage,
  TransactionHistoryPage: async () => (await import('./history/TransactionHistoryPage')).TransactionHistoryPage,
  AddBillPage: async () => (await import('./capture/AddBillPage')).AddBillPage,
  PayTrafficFinePage: async () => (await import('./capture/PayTrafficFinePage')).PayTrafficFinePage,
  AddDStvPage: async () => (await import('./capture/AddDStvPage')).AddDStvPage,
  AddPrepaidMeterPage: async () => (await import('./capture/AddPrepaidMeterPage')).AddPrepaidMeterPage,
  SelectAmountPage: async () => (await import('./payment/SelectAmountPage')).SelectAmountPage,
  TrafficFineDetailsPage: async () => (await import('./payment/TrafficFineDetailsPage')).TrafficFineDetailsPage,
  // This page and the next share a module, so loading either loads both.
  TransactionDetaisPage: async () => (await import('./result/ResultPage')).TransactionDetaisPage,
  TransactionConfirmationPage: async () => (await import('./result/ResultPage')).TransactionConfirmationPage,
} satisfies PageTable;

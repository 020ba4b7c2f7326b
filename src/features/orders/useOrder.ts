import { useEffect, useState } from 'react';
import { isSignedIn } from '../../core/signIn';
import { TrackError } from '../../platform/trackError';
import { type Store, storeService } from '../location/stores';
import { askForOrder, type CustomerOrderDetails } from './orderRecords';
import { kindOf } from './orderStatus';

/** `store` is empty unless the order is collected there. */
export type LoadedOrder = { order: CustomerOrderDetails; store: Store };

type Failure =
  | 'no answer'
  /** There is none of that number, or it is somebody else's. */
  | 'no order'
  /** A link has brought somebody whose orders nobody can know. */
  | 'no customer';

/** Some fields stand in every order. */
const isOrder = (answer: object) => 'deliveryMethod' in answer || 'parcels' in answer || 'total' in answer;

async function load(orderNumber: string, category?: string): Promise<LoadedOrder | Failure> {
  const order = await askForOrder(orderNumber);
  if (order.fetch_status === 'Fail') return 'no answer';
  if (order.errors || !isOrder(order)) return (await isSignedIn()) ? 'no order' : 'no customer';
  const { storeCode } = kindOf(order, category);
  return { order, store: await storeOf(storeCode) };
}

/** The record of a store; without one an order shows what it knows of the place itself. */
export async function storeOf(code: string | undefined): Promise<Store> {
  if (code === undefined) return {};
  const store = await storeService.byCode(code);
  return store.fetch_status === 'Fail' ? {} : store;
}

/** An order, read once. Another number is another order: nothing of the last one shows for it. */
export function useOrder(orderNumber: string, category?: string) {
  const [attempt, setAttempt] = useState(0);
  const question = `${attempt} ${orderNumber}`;
  const [reading, setReading] = useState<{ question: string; outcome: LoadedOrder | Failure }>();

  useEffect(() => {
    let isLatest = true;
    const show = (outcome: LoadedOrder | Failure) => isLatest && setReading({ question, outcome });
    load(orderNumber, category).then(show, (error) => {
      TrackError(error);
      show('no answer');
    });
    return () => {
      isLatest = false;
    };
  }, [question, orderNumber, category]);

  const outcome = reading?.question === question ? reading.outcome : undefined;
  return {
    loaded: typeof outcome === 'object' ? outcome : undefined,
    failure: typeof outcome === 'string' ? outcome : undefined,
    retry: () => setAttempt(attempt + 1),
  };
}

import { appConstants } from '../../core/appConstants';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import type { ParcelProgress } from './orderRecords';
import { orderTexts } from './texts';

export type ParcelStep = { name: string; picture: PictureSource; date: string; isReached: boolean };

const isBrought = (deliveryMethod?: string) => deliveryMethod === 'Standard Courier';

/** How far a parcel has come, in a word. */
export function parcelState(progress: ParcelProgress = {}, deliveryMethod?: string): string {
  const isToCustomer = isBrought(deliveryMethod);
  if (progress.isDelivered) return isToCustomer ? orderTexts.Delivered : orderTexts.Collected;
  if (progress.isOutOnDelivery) return isToCustomer ? orderTexts.OnItsWay : orderTexts.Ready;
  return progress.isDispatched ? orderTexts.Dispatched : appConstants.Processing;
}

/** The four steps of a parcel. One without a date of its own shows that of the next one that has. */
export function parcelSteps(progress: ParcelProgress = {}, deliveryMethod?: string): ParcelStep[] {
  const { isProcessing, isDispatched, isOutOnDelivery, isDelivered } = progress;
  const isToCustomer = isBrought(deliveryMethod);
  const dates = [progress.processingDate, progress.dispatchedDate, progress.outOnDeliveryDate, progress.deliveredDate];
  const steps = [
    {
      name: appConstants.Processing,
      picture: imageConstants.OHProcessing,
      isReached: isProcessing || isDispatched || isOutOnDelivery || isDelivered,
    },
    { name: orderTexts.Dispatched, picture: imageConstants.OHPacking, isReached: isDispatched },
    {
      name: isToCustomer ? orderTexts.OnItsWay : orderTexts.ReadyForCollection,
      picture: imageConstants.OHOnWay,
      isReached: isOutOnDelivery || isDelivered,
    },
    {
      name: isToCustomer ? orderTexts.Delivered : orderTexts.Collected,
      picture: imageConstants.OHDelivered,
      isReached: isDelivered,
    },
  ];
  return steps.map((step, place) => ({
    ...step,
    isReached: !!step.isReached,
    date: dates.slice(place).find(Boolean) ?? '',
  }));
}

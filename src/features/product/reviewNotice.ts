import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import { usePalette } from '../../shell/colorThemes';
import { showToast } from '../../shell/widgets/toast';
import { productTexts } from './texts';

/** Has the next product's page say that a review was added. */
export const leaveReviewNotice = () => Utility.setValue(dBConstants.ReviewToast, true);

async function takeReviewNotice() {
  const isThere = (await Utility.getValue(dBConstants.ReviewToast)) === true;
  if (isThere) await Utility.setValue(dBConstants.ReviewToast, false);
  return isThere;
}

/** Says so, once. */
export function useReviewNotice() {
  const isFocused = useIsFocused();
  const { Green900 } = usePalette();
  useEffect(() => {
    if (!isFocused) return;
    const say = (isThere: boolean) =>
      isThere && showToast({ message: productTexts.ReviewAdded, bgColor: Green900, hideTime: 10_000, isOfPage: true });
    takeReviewNotice().then(say, TrackError);
  }, [isFocused, Green900]);
}

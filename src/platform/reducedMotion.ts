import { AccessibilityInfo } from 'react-native';
import { TrackError } from './trackError';

let isReduced = false;
const follow = (isWanted: boolean) => {
  isReduced = isWanted;
};
AccessibilityInfo.isReduceMotionEnabled().then(follow, TrackError);
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Whether the customer has asked the phone to keep things still. */
export const isMotionReduced = () => isReduced;

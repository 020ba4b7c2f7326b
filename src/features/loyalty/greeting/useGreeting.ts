import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { afterFrame } from '../../../platform/afterFrame';
import { quietMoment } from '../../../platform/quietMoment';
import { TrackError } from '../../../platform/trackError';
import { ClearCampaignData } from '../../content/campaigns';
import { greetMember } from './greetMember';
import type { Ticked } from './PersonalOptionOverLay';

/** Asks members who have not said yet what they like to shop for, at each visit of the screen. */
export function useGreeting() {
  const ticked: Ticked = useRef([]);
  useFocusEffect(
    useCallback(() => {
      let isHere = true;
      afterFrame() // the tab comes first
        .then(quietMoment)
        .then(() => (isHere ? greetMember(() => isHere, ticked) : undefined))
        .catch(TrackError);
      return () => {
        isHere = false;
      };
    }, []),
  );

  useEffect(() => ClearCampaignData, []);
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { TrackError } from '../../../platform/trackError';
import { ClearCampaignData } from '../../content/campaigns';
import { greetMember } from './greetMember';

/** Asks members who have not said yet what they like to shop for, at each visit of the screen. */
export function useGreeting() {
  useFocusEffect(
    useCallback(() => {
      let isHere = true;
      greetMember(() => isHere).catch(TrackError);
      return () => {
        isHere = false;
      };
    }, []),
  );

  useEffect(() => ClearCampaignData, []);
}

import { pageConstants } from '../../core/pageConstants';
import { useAppNavigation } from '../../shell/routes';
import type { Membership } from './membership';
import { loyaltyTexts } from './texts';

export const clubNames: Record<keyof Membership, string> = {
  BabyClub: loyaltyTexts.BabyClub,
  SeniorsClub: loyaltyTexts.SeniorsClub,
};

const clubs: Record<string, keyof Membership | undefined> = {
  'perkline-005-clubs-babyclub': 'BabyClub',
  'perkline-005-clubs-seniorclub': 'SeniorsClub',
};

/** The club that a block of the clubs' page is about. */
export const clubOf = (code = '') => clubs[code];

/** Leads to a club: to what its members find there, or to the page that invites others. */
export function useOpenClub() {
  const navigation = useAppNavigation();
  return (club: keyof Membership, isMember = false) => {
    if (club === 'SeniorsClub') {
      const params = { SeniorsClub: isMember || undefined };
      navigation.navigate(pageConstants.PerklineNavigator, { screen: pageConstants.SeniorsClubPage, params });
    } else {
      const screen = isMember ? pageConstants.BabyClubHomePage : pageConstants.Clubpage;
      navigation.navigate(pageConstants.PerklineNavigator, { screen });
    }
  };
}

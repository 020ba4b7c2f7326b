import { View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { useContentPage } from '../../content/useContentPage';
import { ClubPartnersCard } from '../ClubPartnersCard';
import { loyaltyTexts } from '../texts';
import { MenuCard } from './MenuCard';
import { Panel } from './Panel';

/** Shows who has earned nothing yet how to begin. */
export function ClubEmptyState({ title }: { title: string }) {
  const { page } = useContentPage(apiConstants.FetchPartners, dBConstants.FetchPartners);
  // The menu's rows would push the partners away under the finger.
  const { page: menu } = useContentPage(apiConstants.FetchPointsDetails, dBConstants.FetchPointsDetails);
  return (
    <View>
      <Panel isFirst title={title}>
        <MenuCard />
      </Panel>
      {menu && page && <ClubPartnersCard data={page} title={loyaltyTexts.LearnAboutPartners} isOnWhite />}
    </View>
  );
}

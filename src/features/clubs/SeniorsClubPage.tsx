/*
 * Loads two content pages, one about the club and one for its members, and shows the text of one
 * inside ClubCategory. The SeniorsClub param picks the text and the retry; picture and logo come
 * from the club's page either way.
 */
import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import type { PageProps } from '../../shell/routes';
import { useContentPage } from '../content/useContentPage';
import { SectionFailure } from '../loyalty/SectionFailure';
import { ClubCategory } from './ClubCategory';
import { ClubText } from './ClubText';
import { clubTexts } from './texts';

/** The seniors' club, whose members join by having their birthday: what it is, or what it does for a member. */
export function SeniorsClubPage({ route }: PageProps<'SeniorsClubPage'>) {
  const club = useContentPage(apiConstants.FetchSeniorClubUrl, dBConstants.FetchSeniorClubUrl);
  const membership = useContentPage(apiConstants.SeniorClubJoined, dBConstants.SeniorClubJoined);
  const main = club.page?.components?.find(({ code }) => code === 'seniors-club-page-main');
  // A title such as "Welcome" is passed on as "|Welcome": Headlines then finds nothing for its
  // small line and sets the word in the large one.
  const joined = membership.page?.components?.find(({ code }) => code === 'perkline-seniorclub-joined');

  const isMember = !!route.params?.SeniorsClub;
  // A page without components counts as failed, and retry repeats that page alone.
  const { page, retry } = isMember ? membership : club;
  return (
    <ClubCategory
      Heading={clubTexts.SeniorsClub}
      loading={!club.page && !membership.page}
      fromPage="clubs"
      media={main?.media}
      logo={main?.logo}
    >
      {page && !page.components ? (
        <SectionFailure about={clubTexts.SeniorsClub} retry={retry} />
      ) : (
        // A member's title is one large line.
        <ClubText {...(isMember ? { ...joined, title: joined?.title && `|${joined.title}` } : main)} />
      )}
    </ClubCategory>
  );
}

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { openSignInPage } from '../../../core/signInPage';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { hasCard, showCard } from '../../../shell/header/PerklineModal';
import { heightPx, widthPx } from '../../../shell/sizing';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { useReading } from '../../../shell/useReading';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { requireSignIn } from '../../../shell/widgets/requireSignIn';
import { TextLink } from '../../../shell/widgets/TextLink';
import { useContentPage } from '../../content/useContentPage';
import { ClubPartnersCard } from '../ClubPartnersCard';
import { useGreeting } from '../greeting/useGreeting';
import { HalwenPerkline } from '../HalwenPerkline';
import { loadDeals } from '../promotions';
import { FailedSection } from '../Section';
import { SectionFailure } from '../SectionFailure';
import { loyaltyTexts } from '../texts';
import { type Member, useStatement } from '../useStatement';
import { CashBackBalanceCard } from './CashBackBalanceCard';
import { ClubDealsCard } from './ClubDealsCard';
import { ClubPointsCard } from './ClubPointsCard';
import { ClubTransactions } from './ClubTransactions';
import { InTurn } from './InTurn';

/** The first screen of the Perkline tab: what the card is worth today. */
export function PerklineLandingPage() {
  const member = useStatement();
  useGreeting();
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { run } = useOneAtATime();
  const viewPerkline = async () => {
    if ((await hasCard()) || (await requireSignIn())) await showCard();
  };
  return (
    <View style={styles.page}>
      {/* Name and picture may come only with the statement. */}
      <Header back="menu" drawerOpen={false} profilePic fullname={member.absence} />
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <CashBackBalanceCard
          figures={member.figures}
          isUnknown={member.absence === 'failed'}
          viewPerkline={() => run(viewPerkline)}
        />
        {member.absence === 'guest' && <SignInLink />}
        <Sections {...member} />
      </PageScroll>
    </View>
  );
}

/** For somebody whom a link has brought. */
function SignInLink() {
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.signIn}>
      <TextLink onPress={openSignInPage}>{appConstants.SignIn}</TextLink>
    </View>
  );
}

/** What stands below the balance. */
function Sections({ statement, figures, absence, retry }: Member) {
  const deals = useDeals();
  const partners = useContentPage(apiConstants.FetchPartners, dBConstants.FetchPartners);
  const clubs = useContentPage(apiConstants.FetchClubUrl, dBConstants.FetchClubUrl);
  const [attempt, setAttempt] = useState(0);
  const styles = pageStyles(usePalette());
  // Without the member's profile their deals and clubs are missing too.
  const askAgain = () => {
    setAttempt(attempt + 1);
    for (const ask of [retry, deals.retry, clubs.retry]) ask();
  };
  const failure = (
    <View style={styles.notice}>
      <SectionFailure about={appConstants.PerklinePoint} retry={askAgain} />
    </View>
  );
  const hasNone = absence === 'none' || absence === 'failed';
  return (
    <InTurn
      sections={[
        { name: 'points', isKnown: true, section: absence !== 'failed' && <ClubPointsCard figures={figures} /> },
        {
          name: 'transactions',
          isKnown: absence !== 'waiting',
          section: hasNone ? failure : <ClubTransactions statement={statement} />,
        },
        { name: 'deals', isKnown: deals.isKnown, section: <Deals {...deals} /> },
        { name: 'partners', isKnown: !!partners.page, section: <Partners {...partners} /> },
        { name: 'clubs', isKnown: !!clubs.page, section: <Clubs key={attempt} {...clubs} /> },
      ]}
    />
  );
}

/** The member's deals. A failure takes nothing away that shows already. */
function useDeals() {
  const { value, isReading, retry } = useReading('Perkline deals', loadDeals);
  const [shown, setShown] = useState(value);
  const isKept = value?.fetch_status === 'Fail' && shown && shown.fetch_status !== 'Fail';
  if (value !== shown && !isKept) setShown(value);
  return { deals: shown, isKnown: shown !== undefined || !isReading, retry };
}

function Deals({ deals, retry }: ReturnType<typeof useDeals>) {
  if (deals?.fetch_status === 'Fail') {
    return <FailedSection title={appConstants.PerklineDeals} message={deals.fetch_message} retry={retry} />;
  }
  return deals?.promotionsToBeRegistered ? <ClubDealsCard promoData={deals} /> : null;
}

type ContentProps = ReturnType<typeof useContentPage>;

function Partners({ page, retry }: ContentProps) {
  if (!page?.components) return <FailedSection title={loyaltyTexts.Partners} retry={retry} />;
  return <ClubPartnersCard data={page} title={loyaltyTexts.Partners} />;
}

function Clubs({ page, retry }: ContentProps) {
  if (!page?.components) return <FailedSection title={appConstants.MyHalwenclubs} retry={retry} />;
  return <HalwenPerkline data={page} />;
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    // The raised card of the tab bar stands in front of the page's end.
    content: { flexGrow: 1, paddingBottom: heightPx(70) },
    notice: { marginTop: heightPx(16) },
    signIn: { marginTop: heightPx(8), marginHorizontal: widthPx(16) },
  }),
);

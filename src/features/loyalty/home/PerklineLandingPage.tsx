import { Children, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { openSignInPage } from '../../../core/signInPage';
import { afterFrame } from '../../../platform/afterFrame';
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
import { useStatement } from '../useStatement';
import { CashBackBalanceCard } from './CashBackBalanceCard';
import { ClubDealsCard } from './ClubDealsCard';
import { ClubPointsCard } from './ClubPointsCard';
import { ClubTransactions } from './ClubTransactions';

/** The first screen of the Perkline tab: what the card is worth today. */
export function PerklineLandingPage() {
  const { statement, figures, absence, retry } = useStatement();
  const [attempt, setAttempt] = useState(0);
  useGreeting();
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { run } = useOneAtATime();
  const viewPerkline = async () => {
    if ((await hasCard()) || (await requireSignIn())) await showCard();
  };
  // Without the member's profile their deals and clubs are missing too.
  const askAgain = () => {
    setAttempt(attempt + 1);
    retry();
  };
  return (
    <View style={styles.page}>
      {/* Name and picture may come only with the statement. */}
      <Header back="menu" drawerOpen={false} profilePic fullname={absence} />
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <CashBackBalanceCard
          figures={figures}
          isUnknown={absence === 'failed'}
          viewPerkline={() => run(viewPerkline)}
        />
        {absence === 'guest' && <SignInLink />}
        {(absence === 'none' || absence === 'failed') && (
          <View style={styles.notice}>
            <SectionFailure about={appConstants.PerklinePoint} retry={askAgain} />
          </View>
        )}
        <BelowTheFold>
          {absence !== 'failed' && <ClubPointsCard figures={figures} />}
          <ClubTransactions statement={statement} />
          <Deals key={`deals ${attempt}`} />
          <Partners />
          <Clubs key={`clubs ${attempt}`} />
        </BelowTheFold>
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

/** Comes section by section once the first picture stands: a tap on the tab shows the balance at once. */
function BelowTheFold({ children }: { children: ReactNode }) {
  const sections = Children.toArray(children);
  const [count, setCount] = useState(0);
  const isWhole = count >= sections.length;
  useEffect(() => {
    let isHere = true;
    if (!isWhole) afterFrame().then(() => isHere && setCount(count + 1));
    return () => {
      isHere = false;
    };
  }, [count, isWhole]);
  return sections.slice(0, count);
}

function Deals() {
  const { value: deals, retry } = useReading('Perkline deals', loadDeals);
  if (deals?.fetch_status === 'Fail') {
    return <FailedSection title={appConstants.PerklineDeals} message={deals.fetch_message} retry={retry} />;
  }
  return deals?.promotionsToBeRegistered ? <ClubDealsCard promoData={deals} /> : null;
}

function Partners() {
  const { page, retry } = useContentPage(apiConstants.FetchPartners, dBConstants.FetchPartners);
  if (page && !page.components) return <FailedSection title={loyaltyTexts.Partners} retry={retry} />;
  return page ? <ClubPartnersCard data={page} title={loyaltyTexts.Partners} /> : null;
}

function Clubs() {
  const { page, retry } = useContentPage(apiConstants.FetchClubUrl, dBConstants.FetchClubUrl);
  if (page && !page.components) return <FailedSection title={appConstants.MyHalwenclubs} retry={retry} />;
  return page ? <HalwenPerkline data={page} /> : null;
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

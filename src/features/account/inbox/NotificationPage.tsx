import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { openSignInPage } from '../../../core/signInPage';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { ChoiceSheet, labelOf, type PickerOption } from '../../../shell/widgets/ChoiceSheet';
import { Loader } from '../../../shell/widgets/Loader';
import { openSheet } from '../../../shell/widgets/openSheet';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { PageNotice } from '../../../shell/widgets/PageNotice';
import { scrollPage } from '../../../shell/widgets/PageScroll';
import { PickerChip } from '../../../shell/widgets/PickerChip';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { typeChoices } from './inboxSections';
import { timeChoices } from './messageTimes';
import { NotificationComponent } from './NotificationComponent';
import { inboxTexts } from './texts';
import { useInbox } from './useInbox';

/** What Halwen has sent to the customer, the newest first. */
export function NotificationPage() {
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.page}>
      <Header back color={styles.page.backgroundColor}>
        {appConstants.Notifications}
      </Header>
      <Inbox />
    </View>
  );
}

function Inbox() {
  const { inbox, type, time, filterNotifications, timeNotificationsFilter, retry } = useInbox();
  const { bottom } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());

  if (!inbox) return <Loader showLoader />;
  if (inbox === 'no answer') return <PageFailure onPress={retry} />;
  if (inbox === 'no customer') {
    return (
      <PageNotice
        picture={imageConstants.EmptyList}
        title={inboxTexts.SignInForNotifications}
        note={inboxTexts.SignInForNotificationsNote}
        action={appConstants.SignIn}
        onPress={openSignInPage}
      />
    );
  }
  if (!inbox.length) {
    return (
      <PageNotice
        picture={imageConstants.EmptyList}
        title={appConstants.NoNotifications}
        note={inboxTexts.NoNotificationsNote}
      />
    );
  }
  return (
    <>
      <View style={styles.chips}>
        <Strip gap={widthPx(8)}>
          <FilterChip
            title={inboxTexts.TypeOfNotification}
            choices={typeChoices}
            chosen={type}
            onChoose={filterNotifications}
          />
          <FilterChip
            title={inboxTexts.Received}
            choices={timeChoices}
            chosen={time}
            onChoose={timeNotificationsFilter}
          />
        </Strip>
      </View>
      <SectionList
        renderScrollComponent={scrollPage}
        sections={inbox}
        keyExtractor={({ id }) => id}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section: { title } }) => (
          <Text role="heading" style={styles.heading}>
            {title}
          </Text>
        )}
        renderItem={({ item }) => <NotificationComponent item={item} />}
        contentContainerStyle={{ paddingBottom: heightPx(24) + bottom }}
      />
    </>
  );
}

type FilterChipProps = {
  title: string;
  /** The first one lets everything through. */
  choices: string[];
  chosen: string;
  onChoose: (choice: string) => void;
};

function FilterChip({ title, choices, chosen, onChoose }: FilterChipProps) {
  const open = async () => {
    const choice = await openSheet<PickerOption>((answer) => (
      <ChoiceSheet
        hasRings
        heading={title}
        options={choices}
        isChosen={(option) => option === chosen}
        onAnswer={answer}
      />
    ));
    if (choice) onChoose(labelOf(choice));
  };
  return (
    <PickerChip isChosen={chosen !== choices[0]} onOpen={open}>
      {chosen}
    </PickerChip>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    chips: { paddingVertical: heightPx(4) },
    heading: {
      ...typeScale.pill,
      paddingTop: heightPx(24),
      paddingBottom: heightPx(8),
      paddingHorizontal: widthPx(16),
      letterSpacing: 0.6,
      textTransform: 'uppercase',
      color: palette.Gray700,
      borderBottomWidth: 1,
      borderBottomColor: palette.Line,
    },
  }),
);

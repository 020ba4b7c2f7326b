import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { type ChatMessage, type ConversationOptions, chat } from '../../../platform/chat';
import { uuid } from '../../../platform/hashing';
import { TrackError } from '../../../platform/trackError';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { Picture } from '../../../shell/widgets/Picture';
import { useSpoken } from '../../../shell/widgets/LiveRegion';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { Touchable } from '../../../shell/widgets/Touchable';
import { pharmacyTexts } from '../texts';

/** Opens the customer's conversation with the pharmacists over the page. */
export function showConversation(options: ConversationOptions) {
  chat.showConversations(options);
  openSheet<void>((close) => <ChatPanel title={options.filteredViewTitle} closeModal={close} />);
}

const pause = 5000;

/**
 * What was said, read again every few seconds: a pharmacist answers when there is time. The customer's message stays in
 * the field until it stands in the conversation, and counts once however often it is sent.
 */
function useConversation() {
  const [messages, setMessages] = useState<ChatMessage[]>();
  const [text, setText] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const [reading, setReading] = useState(0);
  const { busy, run } = useOneAtATime();
  const sent = useRef({ id: '', text: '' });

  // biome-ignore lint/correctness/useExhaustiveDependencies: `reading` only asks for another start
  useEffect(() => {
    let next: ReturnType<typeof setTimeout> | undefined;
    let isOpen = true;
    const read = async () => {
      try {
        const latest = await chat.messages();
        if (!isOpen) return;
        setMessages(latest);
        if (latest.some(({ id }) => id === sent.current.id)) {
          const { text: arrived } = sent.current;
          sent.current = { id: '', text: '' };
          setText((typed) => (typed.trim() === arrived ? '' : typed));
          setHasFailed(false);
        }
        next = setTimeout(read, pause);
      } catch (error) {
        TrackError(error);
        if (isOpen) setHasFailed(true);
      }
    };
    read();
    return () => {
      isOpen = false;
      clearTimeout(next);
    };
  }, [reading]);

  const readAgain = () => {
    setHasFailed(false);
    setReading(reading + 1);
  };

  const send = () =>
    run(
      async () => {
        const message = text.trim();
        if (!message) return;
        if (sent.current.text !== message) sent.current = { id: uuid(), text: message };
        await chat.say(sent.current);
        readAgain();
      },
      () => setHasFailed(true),
    );

  return { messages, text, setText, send, isSending: busy, hasFailed, readAgain };
}

function ChatPanel({ title, closeModal }: { title: string; closeModal: () => void }) {
  const styles = panelStyles(usePalette());
  const { messages, text, setText, send, isSending, hasFailed, readAgain } = useConversation();
  useSpoken(hasFailed ? errorConstants.ConnectionError : '');
  const scroller = useRef<ScrollView>(null);

  return (
    <OverlaySheet modalVisible heading={title} height={heightPx(700)} rootStyle={styles.root} closeModal={closeModal}>
      <ScrollView
        ref={scroller}
        role="log"
        aria-label={title}
        aria-busy={!messages}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
        style={styles.scroller}
        contentContainerStyle={styles.messages}
      >
        {messages?.length === 0 && <Text style={styles.note}>{pharmacyTexts.AskPharmacist}</Text>}
        {messages?.map(({ id, text: said, from }) => (
          <View key={id} style={[styles.bubble, from ? styles.answer : styles.own]}>
            {!!from && <Text style={styles.from}>{from}</Text>}
            <Text style={[styles.text, !from && styles.ownText]}>{said}</Text>
          </View>
        ))}
      </ScrollView>
      {hasFailed && (
        <View role="alert" style={styles.failure}>
          <Text style={styles.failureText}>{errorConstants.ConnectionError}</Text>
          <TextLink role="button" onPress={readAgain}>
            {appConstants.Retry}
          </TextLink>
        </View>
      )}
      <View style={styles.field}>
        <InputFieldLabelIcon
          label={pharmacyTexts.YourMessage}
          defaultValue={text}
          emitText={setText}
          maxLength={1000}
          submitBehavior="submit"
          onSubmitEditing={send}
        >
          <Touchable
            role="button"
            aria-label={pharmacyTexts.SendMessage}
            aria-busy={isSending}
            hitSlop={10}
            onPress={send}
          >
            <Picture source={imageConstants.RightArrow} width={widthPx(24)} height={widthPx(24)} />
          </Touchable>
        </InputFieldLabelIcon>
      </View>
    </OverlaySheet>
  );
}

const panelStyles = themed((palette) =>
  StyleSheet.create({
    root: { flex: 1 },
    scroller: { flex: 1 },
    messages: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: heightPx(16), gap: heightPx(8) },
    note: { marginVertical: 'auto', ...typeScale.lead, textAlign: 'center', color: palette.Gray800 },
    bubble: { maxWidth: '80%', paddingVertical: heightPx(10), paddingHorizontal: widthPx(14), borderRadius: 16 },
    answer: { alignSelf: 'flex-start', borderBottomLeftRadius: 4, backgroundColor: palette.Gray300 },
    own: { alignSelf: 'flex-end', borderBottomRightRadius: 4, backgroundColor: palette.PrimaryColor },
    from: { marginBottom: heightPx(2), ...typeScale.pill, color: palette.PrimaryDarkColor },
    text: { ...typeScale.lead, color: palette.Gray900 },
    ownText: { color: palette.GrayWhite },
    failure: { flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    failureText: { flex: 1, ...typeScale.body, color: palette.Red900 },
    field: { paddingTop: heightPx(8), paddingBottom: heightPx(16) },
  }),
);

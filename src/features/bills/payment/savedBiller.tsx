/*
 * Removes a saved meter or account, or renames a meter, through a sheet that asks first. The
 * functions removeBiller and renameMeter open the sheet and give back what it answers: the
 * outcome, or nothing when it was closed. Both sheets send their change through changeBiller,
 * which turns the back end's code into a Done or a message. A message is shown in the sheet, which
 * stays open for another try.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { postService } from '../../../core/services';
import { usePalette } from '../../../shell/colorThemes';
import { heightPx } from '../../../shell/sizing';
import { useAction } from '../../../shell/useAction';
import { ConfirmCard } from '../../../shell/widgets/ConfirmCard';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { ReceiptRow } from '../../../shell/widgets/ReceiptRow';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';

/**
 * The body of the request as it is sent; action also picks the texts for a refusal.
 */
type Change = {
  action: 'delete' | 'update';
  pk: string;
  /** The saved name or number; of a new name, that one. */
  customerFirstName: string;
};

type ChangeAnswer = { code?: string; errors?: { message?: string }[] };

/** "gone": the list of the saved ones has to be read again. "done": this one stays. */
type Done = 'gone' | 'done';

const { InvalidMeterOrAccount, InvalidMeter, ErrorInDeletingMeterOrAccount, ErrorInDeletingMeter } = errorConstants;
/**
 * The same code needs another text for each action, hence the two levels: '2' names a meter or
 * account on removal, but only a meter on renaming.
 */
const refusals: Record<Change['action'], Record<string, string>> = {
  delete: { '2': InvalidMeterOrAccount, '04': ErrorInDeletingMeterOrAccount },
  update: { '2': InvalidMeter, '04': ErrorInDeletingMeter },
};

/** Changes a saved meter or account, or gives the reason why not. */
async function changeBiller(change: Change): Promise<{ done: Done } | { message: string }> {
  const answer = await postService.serviceCall<ChangeAnswer>(apiConstants.DeleteEditMeter, change, true);
  // A call that failed is dealt with before any code is read, so it can't be taken for a refusal
  // by the back end.
  if (answer.fetch_status === 'Fail') return { message: answer.fetch_message };
  // Only '0' and '1' mean success. Any other code, or none, goes on to the messages below.
  if (answer.code === '0') return { done: 'gone' };
  if (answer.code === '1') return { done: 'done' };
  // The back end's own message comes first, and an empty one counts as none. Then the code is
  // looked up: '2' on renaming gives InvalidMeter. A missing code is looked up as an empty text,
  // which has no entry.
  const message = answer.errors?.[0]?.message || refusals[change.action][answer.code ?? ''];
  return { message: message ?? ErrorInDeletingMeter };
}

type RemovalProps = { text: string; change: Change; onAnswer: (done?: Done) => void };

/** Asks before a saved meter or account is removed, and removes it. */
export const removeBiller = (removal: Omit<RemovalProps, 'onAnswer'>) =>
  openSheet<Done>((answer) => <Removal {...removal} onAnswer={answer} />);

function Removal({ text, change, onAnswer }: RemovalProps) {
  const { start, feedback } = useAction();
  // The card shows the loading itself, through busy, so only the rest of the feedback goes to the
  // toast.
  const { isLoading, ...toast } = feedback;
  const remove = async () => {
    const outcome = await changeBiller(change);
    // The text is returned to start, which leads to the toast; onAnswer isn't called, so the
    // question stays open.
    if ('message' in outcome) return outcome.message;
    onAnswer(outcome.done);
    return undefined;
  };
  return (
    <>
      <ConfirmCard
        picture={imageConstants.Errorred}
        title={appConstants.AreYouSure}
        text={text}
        yes={appConstants.YesRemove}
        onYes={() => start(remove)}
        no={appConstants.NoGoBack}
        onClose={() => onAnswer()}
        busy={isLoading ? appConstants.Loading : undefined}
      />
      <ToastMessage {...toast} bgColor={usePalette().Red900} visible={toast.message !== ''} />
    </>
  );
}

type RenamingProps = {
  pk: string;
  meterNumber: string;
  /** What the field begins with. */
  name: string;
  /**
   * Told of each change while typing, so the caller still has the text if the sheet is closed
   * without saving.
   */
  onType: (name: string) => void;
  /**
   * Called without a value when the sheet is closed.
   */
  onAnswer: (renamed?: { done: Done; name: string }) => void;
};

/** Asks for another name of a saved meter, and gives it that. */
export const renameMeter = (meter: Omit<RenamingProps, 'onAnswer'>) =>
  openSheet<{ done: Done; name: string }>((answer) => <Renaming {...meter} onAnswer={answer} />);

function Renaming({ pk, meterNumber, name, onType, onAnswer }: RenamingProps) {
  const palette = usePalette();
  const { start, feedback } = useAction();
  const [typed, setTyped] = useState(name);
  // The name as it would be saved: " Beach " becomes "Beach", and spaces alone become empty, which
  // greys the button.
  const wanted = typed.trim();
  const save = async () => {
    // The keyboard's submit key starts this too, so an empty name has to be stopped here and not
    // only by the look of the button.
    if (!wanted) return undefined;
    const outcome = await changeBiller({ action: 'update', pk, customerFirstName: wanted });
    if ('message' in outcome) return outcome.message;
    // Gives back the trimmed name that was sent, so the page shows the same one that was saved.
    onAnswer({ ...outcome, name: wanted });
    return undefined;
  };
  return (
    <OverlaySheet
      modalVisible
      heading={appConstants.Rename}
      enableAutoHeight="auto"
      rootStyle={styles.sheet}
      closeModal={() => onAnswer()}
    >
      <ReceiptRow label={appConstants.MeterNumber}>{meterNumber}</ReceiptRow>
      <InputFieldLabel
        autoFocus
        label={appConstants.MeterName}
        value={typed}
        emitValue={(text) => {
          // This state redraws the field; the caller's copy, set next, outlives the sheet.
          setTyped(text);
          onType(text);
        }}
        outlineColor={palette.PrimaryLighterColor}
        onSubmitEditing={() => start(save)}
      />
      <CustomButton isGrey={!wanted} onPress={() => start(save)}>
        {appConstants.Save}
      </CustomButton>
      <Feedback {...feedback} bgColor={palette.Red900} />
    </OverlaySheet>
  );
}

/**
 * No colour of the palette is used here, so one sheet of styles made at loading does for every
 * theme.
 */
const styles = StyleSheet.create({ sheet: { paddingBottom: heightPx(16), gap: heightPx(16) } });

/*
 * Shows windows that lie over a page: toasts, loaders, sheets, scanners and questions. Most groups
 * are maps from a caption to a component, which Openers turns into a row of links and one mounted
 * component for each caption. Openers alone knows which window is open, and a window asks to be
 * closed through the close it is given. FromAnywhere takes the other way: it calls openSheet,
 * withLoader and showToast from a handler and waits for their answers, without rendering a window
 * itself.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { CustomButton } from '../../src/shell/widgets/CustomButton';
import { askDate } from '../../src/shell/widgets/DateModal';
import { InputFieldLabel } from '../../src/shell/widgets/InputFieldLabel';
import { Loader } from '../../src/shell/widgets/Loader';
import { openSheet, withLoader } from '../../src/shell/widgets/openSheet';
import { OverlaySheet } from '../../src/shell/widgets/OverlaySheet';
import { ScannerModal } from '../../src/shell/widgets/ScannerModal';
import { showHelp } from '../../src/shell/widgets/showHelp';
import { Text } from '../../src/shell/widgets/Text';
import { showToast } from '../../src/shell/widgets/toast';
import { ToastBar, ToastMessage } from '../../src/shell/widgets/ToastMessage';
import { Link, type Samples } from '.';

/**
 * The contract between Openers and a window: isOpen is decided outside, and close is the only way
 * for the window to change it.
 */
type WindowProps = { isOpen: boolean; close: () => void };
/**
 * Openers renders every component of the map all the time, so each has to cope with isOpen being
 * false and show nothing then.
 */
type Windows = { [caption: string]: ComponentType<WindowProps> };

/** A link for each window; the window says itself how it closes. */
function Openers({ windows }: { windows: Windows }) {
  // One caption for the whole group rather than a flag for each window, so at most one window has
  // isOpen true. The windows stay mounted when closed, so state of their own, such as that of
  // BusySheet, outlives a closing.
  const [open, setOpen] = useState('');
  return (
    <>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' }}>
        {Object.keys(windows).map((caption) => (
          <Link key={caption} onPress={() => setOpen(caption)}>
            {caption}
          </Link>
        ))}
      </View>
      {Object.entries(windows).map(([caption, Window]) => (
        <Window key={caption} isOpen={open === caption} close={() => setOpen('')} />
      ))}
    </>
  );
}

/** A loader that leaves by itself, since nobody else can take it away. */
function BriefLoader({ isOpen, close }: WindowProps) {
  useEffect(() => {
    // Closing makes isOpen false, which runs the effect once more, this time without starting a
    // timer.
    if (isOpen) setTimeout(close, 6000);
  }, [isOpen, close]);
  return <Loader showLoader={isOpen} />;
}

function GlobalToast({ isOpen, close }: WindowProps) {
  useEffect(() => {
    // The effect also runs on mounting, when nothing has been pressed yet; without this line the
    // toast would appear with the page.
    if (!isOpen) return;
    showToast({ message: 'A message above every screen.' });
    // Gives the caption back at once, as the toast needs no open window to live on. If it stayed
    // set, a second press on the link would set the same caption, change nothing and raise no
    // toast.
    close();
  }, [isOpen, close]);
  return null;
}

/** The screen's own toast and loader, raised while its sheet is open. */
function BusySheet({ isOpen, close }: WindowProps) {
  // Both flags belong to this component and not to the sheet, so the toast and the loader are
  // drawn beside the sheet and do not depend on isOpen.
  const [isSaved, setIsSaved] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const save = () => {
    setIsSaving(true);
    // Plays the part of a request that takes 1.5 seconds. Both flags change in the same callback,
    // so the loader goes as the toast comes. Nothing here calls close: the sheet stays open
    // beneath them, which is the case to look at.
    setTimeout(() => {
      setIsSaving(false);
      setIsSaved(true);
    }, 1500);
  };
  return (
    <>
      <ToastMessage visible={isSaved} message="Address saved." bgColor="#84BF41" onDismiss={() => setIsSaved(false)} />
      <Loader showLoader={isSaving} />
      <OverlaySheet modalVisible={isOpen} closeModal={close} heading="Add billing address" height={420}>
        <View style={{ gap: 16, marginTop: 24 }}>
          <InputFieldLabel label="Street" required />
          <InputFieldLabel label="Suburb" />
          <CustomButton onPress={save}>Save</CustomButton>
        </View>
      </OverlaySheet>
    </>
  );
}

const paragraph =
  "We'll send you an app notification and an email to thandi@example.com to notify you when the product is back in stock.";

const toasts: Windows = {
  Toast: ({ isOpen, close }) => (
    <ToastMessage visible={isOpen} message="Meter renamed." bgColor="#84BF41" onDismiss={close} />
  ),
  'Modal toast': ({ isOpen, close }) => (
    <ToastMessage visible={isOpen} useModalToast message="Password changed." bgColor="#84BF41" onDismiss={close} />
  ),
  'Global toast': GlobalToast,
};

/**
 * The caption repeats the 6000 milliseconds of BriefLoader, so the two have to change together.
 */
const loaders: Windows = { 'Loader for 6 seconds': BriefLoader };

const sheets: Windows = {
  'Tall sheet': ({ isOpen, close }) => (
    <OverlaySheet modalVisible={isOpen} closeModal={close} heading="Delivery Times">
      <Text style={{ marginTop: 16, lineHeight: 22 }}>{paragraph}</Text>
    </OverlaySheet>
  ),
  'As high as its content': ({ isOpen, close }) => (
    <OverlaySheet
      modalVisible={isOpen}
      closeModal={close}
      type="cashBack"
      enableAutoHeight="auto"
      heading="Who is it for?"
    >
      <View style={{ gap: 24, marginVertical: 24 }}>
        <Text style={{ lineHeight: 22 }}>{paragraph}</Text>
        <CustomButton onPress={close}>Done</CustomButton>
      </View>
    </OverlaySheet>
  ),
  'Sheet with loader and toast': BusySheet,
};

const stores = ['Claremont', 'Rondebosch', 'Wynberg'];

/**
 * Shared by both choosers. Calling onAnswer without a value means that the sheet was closed
 * without a choice, and callers test for that.
 */
type ChooserProps = { chosen?: string; onAnswer: (way?: string) => void };

/** Asks for a store in a sheet of its own, which lies over this one. */
function WayChooser({ chosen, onAnswer }: ChooserProps) {
  // A draft that starts from the earlier answer and stays in this sheet until Save hands it over.
  // Save answers with 'Delivery' while there is no store; closing the sheet answers with nothing
  // and drops the draft.
  const [store, setStore] = useState(chosen);
  const chooseStore = async () => {
    // The function given to openSheet receives the callback that ends the wait, and StoreChooser
    // calls it as onAnswer. This sheet stays open meanwhile, so two sheets lie over each other.
    const answer = await openSheet<string>((choose) => <StoreChooser onAnswer={choose} />);
    // Closing the list of stores answers undefined, which must not wipe out a store chosen before.
    if (answer) setStore(answer);
  };
  return (
    <OverlaySheet modalVisible heading="How would you like to shop?" height={420} closeModal={() => onAnswer()}>
      <View style={{ gap: 16, marginVertical: 24 }}>
        <CustomButton type="pharmacyWhite" color="#ffffff" onPress={chooseStore}>
          {store ?? 'Choose a store'}
        </CustomButton>
        <CustomButton onPress={() => onAnswer(store ?? 'Delivery')}>Save</CustomButton>
      </View>
    </OverlaySheet>
  );
}

const StoreChooser = ({ onAnswer }: ChooserProps) => (
  <OverlaySheet modalVisible heading="Stores" enableAutoHeight="auto" closeModal={() => onAnswer()}>
    {stores.map((store) => (
      <Link key={store} onPress={() => onAnswer(store)}>
        {store}
      </Link>
    ))}
  </OverlaySheet>
);

/** What a widget can do that stands on a page fifty times: none of its windows is its own. */
function FromAnywhere() {
  const [way, setWay] = useState<string>();
  const choose = async () => {
    // Hands the current choice in, so that opening the sheet again starts from it.
    const answer = await openSheet<string>((choose) => <WayChooser chosen={way} onAnswer={choose} />);
    // Leaves before the loader and before setWay, so a sheet that was closed keeps the earlier
    // choice.
    if (!answer) return showToast({ message: 'Nothing was changed.', bgColor: '#003268' });
    // Stands for one second of saving. The link and the toast change only after it, as they would
    // once a real answer had arrived.
    await withLoader(() => new Promise((resolve) => setTimeout(resolve, 1000)));
    setWay(answer);
    showToast({ message: `Your choice: ${answer}`, bgColor: '#84BF41' });
  };
  return <Link onPress={choose}>{way ?? 'Choose how to shop'}</Link>;
}

/**
 * A scan and a closing are both wired to close. Since close takes no arguments, a code that was
 * read is dropped and the window just goes away.
 */
const scanners: Windows = {
  'Scan a card': ({ isOpen, close }) => (
    <ScannerModal canShow={isOpen} title="Scan Perkline" closeDisplay={close} setbarcodeInput={close} />
  ),
  'Scan a bill': ({ isOpen, close }) => (
    <ScannerModal
      canShow={isOpen}
      title="EasyPay barcode"
      boxuppertext="Scan EasyPay barcode"
      closeDisplay={close}
      setbarcodeInput={close}
    />
  ),
};

export const windowSamples: Samples = {
  'The bar of all toasts': () => (
    <>
      <ToastBar message="Meter renamed." bgColor="#84BF41" onDismiss={() => {}} />
      <ToastBar message="We could not reach the store. Please try again" onDismiss={() => {}} />
      <ToastBar message="No connection." extraFunction="Retry" bgColor="#DD0000" onDismiss={() => {}} />
      <ToastBar message="Find your points here" arrow bgColor="#003268" actionText="x" onDismiss={() => {}} />
    </>
  ),
  ToastMessage: () => <Openers windows={toasts} />,
  Loader: () => <Openers windows={loaders} />,
  OverlaySheet: () => <Openers windows={sheets} />,
  'openSheet, withLoader, showToast': FromAnywhere,
  // Months count from 0 in this constructor, so the date is 5 March 1990.
  askDate: () => <Link onPress={() => askDate({ label: 'Date of birth', value: new Date(1990, 2, 5) })}>A date</Link>,
  showHelp: () => (
    <Link
      onPress={() => showHelp('For twelve months from the day on which you get it.', 'How long is cashback good for?')}
    >
      A question and its answer
    </Link>
  ),
  ScannerModal: () => <Openers windows={scanners} />,
};

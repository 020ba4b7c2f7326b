import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { imageConstants, type PictureSource } from '../../src/core/imageConstants';
import { AnswerTile } from '../../src/shell/widgets/AnswerTile';
import { CustomButton } from '../../src/shell/widgets/CustomButton';
import { GreyRow } from '../../src/shell/widgets/GreyRow';
import { LeadingRow } from '../../src/shell/widgets/LeadingRow';
import { MoneyRow } from '../../src/shell/widgets/MoneyRow';
import { Picture } from '../../src/shell/widgets/Picture';
import { Pill } from '../../src/shell/widgets/Pill';
import { PlusEntry } from '../../src/shell/widgets/PlusEntry';
import { PriceBar } from '../../src/shell/widgets/PriceBar';
import { RadioRow } from '../../src/shell/widgets/RadioRow';
import { SmallButton } from '../../src/shell/widgets/SmallButton';
import { Switch } from '../../src/shell/widgets/Switch';
import { Text } from '../../src/shell/widgets/Text';
import { Thumbnails } from '../../src/shell/widgets/Thumbnails';
import { TotalRow } from '../../src/shell/widgets/TotalRow';
import { AmountPills } from '../../src/shell/widgets/AmountPills';
import { CartPanelRow } from '../../src/shell/widgets/CartPanelRow';
import { ConfirmCard } from '../../src/shell/widgets/ConfirmCard';
import { HalfSwitch } from '../../src/shell/widgets/HalfSwitch';
import { HelpBubble } from '../../src/shell/widgets/HelpBubble';
import { HistoryEntry } from '../../src/shell/widgets/HistoryEntry';
import { MenuCard } from '../../src/shell/widgets/MenuCard';
import { PageDots } from '../../src/shell/widgets/PageDots';
import { ReceiptRow } from '../../src/shell/widgets/ReceiptRow';
import { Stars } from '../../src/shell/widgets/Stars';
import { UnderlinedTabs } from '../../src/shell/widgets/UnderlinedTabs';
import type { Samples } from '.';

const nothing = () => {};

/** As wide as on a page, 16 from its edges. */
const Page = ({ children, gap = 8, ground }: { children: ReactNode; gap?: number; ground?: string }) => (
  <View style={{ alignSelf: 'stretch', paddingHorizontal: 16, gap, backgroundColor: ground }}>{children}</View>
);

const Line = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }}>{children}</View>
);

/** Keeps a value that the customer changes. */
function Kept<T>({ first, draw }: { first: T; draw: (value: T, change: (next: T) => void) => ReactNode }) {
  const [value, setValue] = useState(first);
  return draw(value, setValue);
}

/** Several things of which one is chosen. */
function Choice({
  among,
  draw,
}: {
  among: string[];
  draw: (name: string, isChosen: boolean, choose: () => void) => ReactNode;
}) {
  const [chosen, setChosen] = useState(among[0]);
  return (
    <View role="radiogroup" style={{ gap: 8 }}>
      {among.map((name) => draw(name, name === chosen, () => setChosen(name)))}
    </View>
  );
}

const addressOf = (picture: PictureSource) => new URL((picture as { uri: string }).uri, window.location.href).href;
const products = [
  imageConstants.Babe,
  imageConstants.Panado,
  imageConstants.Nurofen,
  imageConstants.Benylin,
  imageConstants.Sinutab,
  imageConstants.Voltaren,
].map(addressOf);

const Mark = ({ source }: { source: PictureSource }) => <Picture source={source} width={40} height={24} />;

const Total = () => <TotalRow label="Total" amount="R534.80" note="Total includes R76.28 VAT" />;

export const pieceSamples: Samples = {
  'MoneyRow and TotalRow': () => (
    <Page gap={12}>
      <MoneyRow label="Voucher used" amount="- R0.00" />
      <MoneyRow label="Promotional discounts" amount="- R105.00" kind="discount" />
      <MoneyRow label="R62.50 CashBack available" amount="-R50.00" kind="cashback" link="Remove" onLink={nothing} />
      <MoneyRow label="eBucks">
        <SmallButton look="grey" height={28} onPress={nothing}>
          Use eBucks
        </SmallButton>
      </MoneyRow>
      <MoneyRow label="Delivery of everything that comes from Kaapse Hare in Paternoster" amount="R12 345.67" />
      <TotalRow hasLine label="Total" amount="R12 345.67" note="Total includes R1 610.30 VAT" />
    </Page>
  ),
  'LeadingRow on white': () => (
    <Page gap={0}>
      <LeadingRow
        picture={imageConstants.Electricity}
        pictureSize={40}
        name="Home"
        note="Meter 04123456781"
        onPress={nothing}
      />
      <LeadingRow
        picture={imageConstants.PinDropoutLine}
        name="Grandmother's cottage in Paternoster"
        note="12 Hoofstraat-Noord, Bloubergstrand-Melkbosstrandweg, 7441"
        onPress={nothing}
      />
      <LeadingRow isBlue isLast name="Choose another store" onPress={nothing} />
    </Page>
  ),
  'LeadingRow to choose': () => (
    <Page>
      <Choice
        among={['Halwen Claremont', 'Halwen Newlands', 'Halwen Kenilworth']}
        draw={(name, isChosen, choose) => (
          <LeadingRow key={name} name={name} note="14 Dreyer Street" isChosen={isChosen} onPress={choose} />
        )}
      />
    </Page>
  ),
  'LeadingRow on the ground': () => (
    <Page ground="#F2F6FB">
      <LeadingRow isCard picture={imageConstants.MyListHeart} name="My Favourites" note="4 items" onPress={nothing} />
      <LeadingRow isCard name="Quick access" note="Enable quick access to your Perkline from the log in page.">
        <Switch aria-label="Quick access" />
      </LeadingRow>
      <LeadingRow isCard name="Delete account" onPress={nothing} />
      <PlusEntry isBelowCards onPress={nothing}>
        Create a new list
      </PlusEntry>
    </Page>
  ),
  GreyRow: () => (
    <Page>
      <GreyRow
        heading="Who is the order for?"
        value="Thandi Nkosi"
        lines={['082 123 4567', 'thandi.nkosi-van.der.merwe@bloubergstrand.example.com']}
        onPress={nothing}
      />
      <GreyRow heading="Delivering to" value="Home" detail="12 Main Road Flat 3, Claremont" onPress={nothing} />
      <GreyRow add="Add a separate billing address" onPress={nothing} />
      <GreyRow
        heading="Special instructions"
        add="Add special instructions"
        lines={['Please ring twice, the gate is on Dreyer Street.']}
        onPress={nothing}
      />
      <GreyRow heading="Collecting from:" value="Halwen Sea Point" />
    </Page>
  ),
  Thumbnails: () => (
    <Page>
      <Thumbnails pictures={products} most={4} label="6 products" />
      <Thumbnails pictures={products.slice(0, 2)} />
      <Thumbnails pictures={products} />
    </Page>
  ),
  Pill: () => (
    <Page>
      <Line>
        <Pill>2 - 4 working days</Pill>
        <Pill color="#6699CC">On its way</Pill>
        <Pill color="#84BF41">Delivered</Pill>
        <Pill color="#E6EBF0">Quantity: 2</Pill>
        <Pill picture={imageConstants.Time}>Closes 19:00</Pill>
        <Pill picture={imageConstants.Star} isPictureLast>
          4.3
        </Pill>
        <Pill isAmount>R12 345.67</Pill>
        <Pill isAmount color="#00AEEF">
          + R 26.60
        </Pill>
        <Pill isAmount color="#005BAA">
          - R 50.00
        </Pill>
      </Line>
    </Page>
  ),
  RadioRow: () => (
    <Page>
      <Choice
        among={['Credit card', 'Mobicred', 'Pay in the store when you collect your order']}
        draw={(name, isChosen, choose) => (
          <RadioRow key={name} name={name} isChosen={isChosen} onPress={choose}>
            {name !== 'Mobicred' && <Mark source={imageConstants.VisacardSVG} />}
            {name !== 'Mobicred' && <Mark source={imageConstants.MastercardSVG} />}
          </RadioRow>
        )}
      />
    </Page>
  ),
  PriceBar: () => (
    <View style={{ alignSelf: 'stretch', gap: 24 }}>
      <PriceBar>
        <Total />
        <CustomButton width="100%">Continue with credit card</CustomButton>
      </PriceBar>
      <PriceBar>
        <CustomButton width="100%" type="pharmacyWhite">
          Call 0860 555 016 for any queries.
        </CustomButton>
      </PriceBar>
    </View>
  ),
  AnswerTile: () => (
    <Page>
      <AnswerTile letter="T" onPress={nothing}>
        Thandi Nkosi
      </AnswerTile>
      <AnswerTile picture={imageConstants.RPSGreen} onPress={nothing}>
        Repeat prescription services
      </AnswerTile>
      <AnswerTile size="large" picture={imageConstants.PrescriptionNew} onPress={nothing}>
        Submit a New Script
      </AnswerTile>
      <Choice
        among={['Lerato', 'Sipho']}
        draw={(name, isChosen, choose) => (
          <AnswerTile key={name} isChosen={isChosen} onPress={choose}>
            {name}
          </AnswerTile>
        )}
      />
      <AnswerTile endPicture={imageConstants.Adduser} onPress={nothing}>
        Add a new dependent
      </AnswerTile>
      <Choice
        among={['Prepay using an SMS sent to you', 'Pay using card on delivery']}
        draw={(name, isChosen, choose) => (
          <AnswerTile key={name} size="small" isChosen={isChosen} onPress={choose}>
            {name}
          </AnswerTile>
        )}
      />
    </Page>
  ),
  SmallButton: () => (
    <Page>
      <Line>
        <SmallButton height={24} picture={imageConstants.PlusAddWhite} onPress={nothing}>
          Add
        </SmallButton>
        <SmallButton height={24} look="outlined" onPress={nothing}>
          Use Voucher
        </SmallButton>
        <SmallButton height={28} look="grey" onPress={nothing}>
          Use eBucks
        </SmallButton>
        <SmallButton look="outlined" onPress={nothing}>
          Change
        </SmallButton>
        <SmallButton height={40} onPress={nothing}>
          Unlock Deals
        </SmallButton>
      </Line>
    </Page>
  ),
  PlusEntry: () => (
    <Page>
      <PlusEntry isInList onPress={nothing}>
        Buy for another meter
      </PlusEntry>
      <PlusEntry onPress={nothing}>Add delivery note</PlusEntry>
    </Page>
  ),
  ConfirmCard: () => (
    <Kept
      first=""
      draw={(open, setOpen) => (
        <Page>
          <Line>
            <SmallButton look="outlined" onPress={() => setOpen('two')}>
              Two answers
            </SmallButton>
            <SmallButton look="outlined" onPress={() => setOpen('one')}>
              One answer
            </SmallButton>
          </Line>
          {open === 'two' && (
            <ConfirmCard
              picture={imageConstants.ErrorBlue}
              title="Remove this meter?"
              text="You will have to type its number in again."
              yes="Yes, remove it"
              onYes={() => setOpen('')}
              no="No, keep it"
              onClose={() => setOpen('')}
            />
          )}
          {open === 'one' && (
            <ConfirmCard
              picture={imageConstants.CheckCircleGreen}
              title="Validation Pending"
              text="Thank you for registering for script management"
              yes="Close"
              onYes={() => setOpen('')}
              onClose={() => setOpen('')}
            />
          )}
        </Page>
      )}
    />
  ),
  UnderlinedTabs: () => (
    <View style={{ alignSelf: 'stretch' }}>
      <Kept
        first="Personal details"
        draw={(tab, setTab) => (
          <UnderlinedTabs tabs={['Personal details', 'Medical details']} chosen={tab} onChoose={setTab} />
        )}
      />
    </View>
  ),
  HalfSwitch: () => (
    <>
      {[false, true].map((isLight) => (
        <Page key={`${isLight}`} ground={isLight ? '#005BAA' : undefined}>
          <Kept
            first={false}
            draw={(isRight, setIsRight) => (
              <HalfSwitch
                aria-label="Way of delivery"
                leftText="Delivery"
                rightText="Store pick up"
                isRight={isRight}
                onSwitch={setIsRight}
                isLight={isLight}
              />
            )}
          />
        </Page>
      ))}
    </>
  ),
  AmountPills: () => (
    <Page gap={16}>
      <Kept
        first="R 200"
        draw={(amount, setAmount) => (
          <AmountPills
            aria-label="Amount"
            amounts={['R 50', 'R 200', 'Own amount']}
            chosen={amount}
            onChoose={setAmount}
          />
        )}
      />
      <Kept
        first="4"
        draw={(grade, setGrade) => (
          <AmountPills
            isRow
            aria-label="Your rating"
            amounts={['1', '2', '3', '4', '5']}
            chosen={grade}
            onChoose={setGrade}
          />
        )}
      />
    </Page>
  ),
  HelpBubble: () => (
    <View style={{ alignSelf: 'stretch', height: 80 }}>
      <HelpBubble onPress={nothing}>Need help?</HelpBubble>
    </View>
  ),
  ReceiptRow: () => (
    <Page gap={0}>
      <ReceiptRow label="Transaction type">ELECTRICITY SALE</ReceiptRow>
      <ReceiptRow label="Meter number">04123456781</ReceiptRow>
    </Page>
  ),
  MenuCard: () => (
    <Page ground="#F2F6FB">
      <MenuCard
        heading="COMMUNICATION"
        entries={[
          { name: 'Notifications', picture: imageConstants.Notification, count: 3, onPress: nothing },
          { name: 'Notification settings', picture: imageConstants.NotificationSettings, onPress: nothing },
          { name: 'Subscriptions and everything else we send', picture: imageConstants.Mail, onPress: nothing },
        ]}
      />
      <MenuCard heading="VIRTUAL PERKLINE">
        <LeadingRow isCard name="Quick access" note="Enable quick access to your Perkline from the log in page.">
          <Switch aria-label="Quick access" check />
        </LeadingRow>
      </MenuCard>
    </Page>
  ),
  HistoryEntry: () => (
    <Page gap={0}>
      <HistoryEntry
        picture={imageConstants.HalwenIcon}
        name="Halwen Pharmacy"
        note="Halwen Online"
        amount="- R 50.00"
        color="#005BAA"
      />
      <HistoryEntry name="Cashback from Points" note="Cycle ending 31 Dec '24" amount="+ R 26.60" color="#00AEEF" />
      <HistoryEntry
        isLast
        picture={imageConstants.Electricity}
        name="Grandmother's cottage in Paternoster"
        note="18 February 2025"
        amount="R12 345.67"
        onPress={nothing}
      />
    </Page>
  ),
  CartPanelRow: () => (
    <View style={{ alignSelf: 'stretch' }}>
      <CartPanelRow isFirst>
        <Text>One line of the cart</Text>
      </CartPanelRow>
      <CartPanelRow isFirst={false}>
        <Text>Another line of the cart</Text>
      </CartPanelRow>
    </View>
  ),
  'Stars and PageDots': () => (
    <Page gap={16}>
      <Stars rating={4.9} />
      <PageDots count={4} active={1} />
    </Page>
  ),
  'Halves of the search switch': () => (
    <View style={{ flexDirection: 'row', padding: 4, borderRadius: 25, backgroundColor: '#005BAA' }}>
      <Picture source={imageConstants.RightTab} width={60} height={40} />
      <Picture source={imageConstants.LeftTabInactive} width={60} height={40} />
      <Picture source={imageConstants.RightTabInactive} width={60} height={40} />
      <Picture source={imageConstants.TabLeft} width={60} height={40} />
    </View>
  ),
};

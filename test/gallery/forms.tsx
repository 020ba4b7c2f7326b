import { useState } from 'react';
import { View } from 'react-native';
import { imageConstants } from '../../src/core/imageConstants';
import { dateText } from '../../src/platform/calendarDate';
import { contactRules, personRules } from '../../src/shell/forms/personRules';
import { useForm } from '../../src/shell/forms/useForm';
import { AccountSwitch } from '../../src/shell/widgets/AccountSwitch';
import { BillsPicker } from '../../src/shell/widgets/BillsPicker';
import { CheckBox } from '../../src/shell/widgets/CheckBox';
import { ContactFields } from '../../src/shell/widgets/ContactFields';
import { CustomButton } from '../../src/shell/widgets/CustomButton';
import { askDate } from '../../src/shell/widgets/DateModal';
import { DropDownPicker } from '../../src/shell/widgets/DropDownPicker';
import { FormPanel, LongFormPage } from '../../src/shell/widgets/FormPage';
import { InputFieldLabel } from '../../src/shell/widgets/InputFieldLabel';
import { InputFieldLabelIcon } from '../../src/shell/widgets/InputFieldLabelIcon';
import { ListPicker } from '../../src/shell/widgets/ListPicker';
import { PasswordField } from '../../src/shell/widgets/PasswordField';
import { PersonFields } from '../../src/shell/widgets/PersonFields';
import { Picture } from '../../src/shell/widgets/Picture';
import { ScanField } from '../../src/shell/widgets/ScanField';
import { Strip } from '../../src/shell/widgets/Strip';
import { Switch } from '../../src/shell/widgets/Switch';
import { YesNo } from '../../src/shell/widgets/YesNo';
import type { Samples } from '.';

const provinces = ['Eastern Cape', 'Gauteng', 'Limpopo', 'Western Cape'];

function ChosenProvince() {
  const [province, setProvince] = useState('');
  return <DropDownPicker title="Province" required menuData={provinces} value={province} setValue={setProvince} />;
}

function TypedCard() {
  const [card, setCard] = useState('');
  return (
    <InputFieldLabelIcon label="Perkline number" defaultValue={card} emitText={setCard}>
      <Picture source={imageConstants.Barcode} width={24} height={24} />
    </InputFieldLabelIcon>
  );
}

function Ticked() {
  const [isTicked, setIsTicked] = useState(true);
  return <CheckBox aria-label="Send me deals" checked={isTicked} handleCheckList={() => setIsTicked(!isTicked)} />;
}

function TypedPassword() {
  const [password, setPassword] = useState('Perkline#1');
  return <PasswordField label="Password" defaultValue={password} emitText={setPassword} />;
}

function ScannedCard() {
  const [card, setCard] = useState('');
  return <ScanField label="Card number" defaultValue={card} emitText={setCard} />;
}

function Answered({ type }: { type?: 'login' }) {
  const [answer, setAnswer] = useState<boolean>();
  return <YesNo question="Are you a South African citizen?" type={type} value={answer} onChange={setAnswer} />;
}

type Profile = {
  title: string;
  firstName: string;
  lastName: string;
  birthDate?: Date;
  repeats?: boolean;
  doctor: string;
};

/** A long form as the pharmacy has them. */
export function ProfileForm() {
  const form = useForm<Profile>(
    { title: '', firstName: '', lastName: '', birthDate: undefined, repeats: undefined, doctor: '' },
    {
      title: (title) => title !== '',
      firstName: (name) => name.trim() !== '',
      lastName: (name) => name.trim() !== '',
      birthDate: (date) => date !== undefined,
      repeats: (answer) => answer !== undefined || 'Please answer this question',
      doctor: (doctor, { repeats }) => !repeats || doctor.trim() !== '',
    },
  );
  const { title, birthDate, repeats } = form.values;
  const pickDate = async () => {
    const today = new Date();
    const earliest = new Date(today.getFullYear(), today.getMonth() - 9, today.getDate());
    const question = { label: 'Date of birth', minimumDate: earliest, maximumDate: today };
    form.change({ birthDate: (await askDate({ ...question, value: birthDate ?? today })) ?? birthDate });
  };

  return (
    <LongFormPage header={null} title="Complete your medical profile." note="Make sure these details are correct.">
      <DropDownPicker
        title="Title"
        menuData={['Dr', 'Mr', 'Ms']}
        value={title}
        setValue={(chosen) => form.change({ title: chosen })}
        {...form.mark('title', 'Title')}
      />
      <InputFieldLabel {...form.field('firstName', 'First name')} />
      <InputFieldLabel {...form.field('lastName', 'Surname')} />
      <InputFieldLabelIcon
        label="Date of birth"
        defaultValue={birthDate && dateText(birthDate)}
        editable={false}
        onPressIn={pickDate}
        {...form.mark('birthDate', 'Date of birth')}
      />
      <FormPanel>
        <YesNo
          question="Do you obtain repeat medication from Halwen?"
          value={repeats}
          onChange={(answer) => form.change({ repeats: answer })}
          {...form.mark('repeats', 'answer')}
        />
        {repeats && <InputFieldLabel {...form.field('doctor', 'Prescribing Doctor')} />}
      </FormPanel>
      <FormPanel>
        <CustomButton onPress={form.validate}>Continue</CustomButton>
      </FormPanel>
    </LongFormPage>
  );
}

function Recipient() {
  const form = useForm(
    { firstName: 'Siobhan', lastName: "O'Brien", email: '', contactNumber: '0827890124' },
    { ...personRules(), ...contactRules() },
  );
  return (
    <>
      <PersonFields form={form} />
      <ContactFields form={form} />
    </>
  );
}

export const formSamples: Samples = {
  'PersonFields and ContactFields': Recipient,
  InputFieldLabel: () => (
    <>
      <InputFieldLabel label="First name" required />
      <InputFieldLabel label="Surname" defaultValue="Nkosi-van der Merwe" />
      <InputFieldLabel
        label="Cell number"
        defaultValue="082"
        hasError
        errorMessage="Please enter a valid cell number"
      />
      <InputFieldLabel label="E-mail" defaultValue="thandi@example.com" editable={false} />
    </>
  ),
  InputFieldLabelIcon: TypedCard,
  'PasswordField and ScanField': () => (
    <>
      <TypedPassword />
      <ScannedCard />
    </>
  ),
  YesNo: () => (
    <>
      <Answered />
      <Answered type="login" />
    </>
  ),
  DropDownPicker: () => (
    <>
      <ChosenProvince />
      <DropDownPicker
        title="Title"
        menuData={['Dr', 'Mr', 'Ms']}
        value="Ms"
        hasError
        errorMessage="Please choose one"
      />
    </>
  ),
  'ListPicker and BillsPicker': () => (
    <Strip gap={8}>
      <ListPicker title="Brand" data={['Brillo', 'Novara']} handleSelect={() => {}} />
      <ListPicker isOrder title="Sort by" data={[{ name: 'Price', code: 'price' }]} handleSelect={() => {}} />
      <BillsPicker title="All payments" data={[{ Bills: 3 }]} everything="All payments" handleSelect={() => {}} />
    </Strip>
  ),
  'CheckBox and Switch': () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 24 }}>
      <Ticked />
      <CheckBox aria-label="Remember me" />
      <CheckBox aria-label="Closed" disabled />
      <Switch aria-label="Fingerprint" />
      <Switch aria-label="Notifications" check />
      <Switch aria-label="Closed" isDisabled />
    </View>
  ),
  AccountSwitch: () => <AccountSwitch aria-label="Way of delivery" leftText="Delivery" rightText="Pick-up" />,
};

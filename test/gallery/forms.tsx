import { useState } from 'react';
import { View } from 'react-native';
import { imageConstants } from '../../src/core/imageConstants';
import { AccountSwitch } from '../../src/shell/widgets/AccountSwitch';
import { CheckBox } from '../../src/shell/widgets/CheckBox';
import { DropDownPicker } from '../../src/shell/widgets/DropDownPicker';
import { InputFieldLabel } from '../../src/shell/widgets/InputFieldLabel';
import { InputFieldLabelIcon } from '../../src/shell/widgets/InputFieldLabelIcon';
import { Picture } from '../../src/shell/widgets/Picture';
import { Switch } from '../../src/shell/widgets/Switch';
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

export const formSamples: Samples = {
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

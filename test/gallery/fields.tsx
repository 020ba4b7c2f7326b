import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { imageConstants } from '../../src/core/imageConstants';
import { AccountSwitch } from '../../src/shell/widgets/AccountSwitch';
import { CheckBox } from '../../src/shell/widgets/CheckBox';
import { DropDownPicker } from '../../src/shell/widgets/DropDownPicker';
import { InputFieldLabel } from '../../src/shell/widgets/InputFieldLabel';
import { InputFieldLabelIcon } from '../../src/shell/widgets/InputFieldLabelIcon';
import type { FieldHandle } from '../../src/shell/widgets/OutlinedField';
import { Picture } from '../../src/shell/widgets/Picture';
import { Switch } from '../../src/shell/widgets/Switch';
import { Text } from '../../src/shell/widgets/Text';
import type { Samples } from '.';

const provinces = [
  'Eastern Cape',
  'Free State',
  'Gauteng',
  'KwaZulu-Natal',
  'Limpopo',
  'Mpumalanga',
  'North West',
  'Northern Cape',
  'Western Cape',
];

/** Enter moves on from the first field and checks the second one. */
function SignInFields() {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [hidden, setHidden] = useState(true);
  const [refused, setRefused] = useState(false);
  const next = useRef<FieldHandle>(null);

  return (
    <View style={styles.column}>
      <InputFieldLabelIcon
        label="Email/Perkline/Cell Phone"
        defaultValue={email}
        emitText={setEmail}
        autoComplete="username"
        onSubmitEditing={() => next.current?.focus()}
      >
        <Picture source={imageConstants.Barcode} width={24} height={24} />
      </InputFieldLabelIcon>
      <InputFieldLabelIcon
        ref={next}
        label="Password"
        defaultValue={password}
        emitText={setPassword}
        secureTextEntry={hidden}
        autoComplete="current-password"
        hasError={refused}
        errorMessage="Please Enter a Valid Password"
        onSubmitEditing={() => setRefused(password === '')}
      >
        <Pressable role="button" aria-label="Show the password" onPress={() => setHidden(!hidden)} hitSlop={10}>
          <Picture source={hidden ? imageConstants.PasswordEye : imageConstants.PasswordEyeOff} width={24} height={24} />
        </Pressable>
      </InputFieldLabelIcon>
    </View>
  );
}

function PlainFields() {
  const [opened, setOpened] = useState(0);
  return (
    <View style={styles.column}>
      <InputFieldLabel label="Name" required impColor="#A7A7A7" />
      <InputFieldLabel label="Surname" value="Dlamini" labelColor="#005BAA" />
      <InputFieldLabel
        label="Cell Number"
        defaultValue="082"
        hasError
        errorMessage="Please provide a valid Cell Number, ten digits that begin with a zero, without the country's own code"
        keyboardType="numeric"
      />
      <InputFieldLabel
        label="Date of Birth"
        editable={false}
        showSoftInputOnFocus={false}
        value={opened ? `Opened ${opened}` : ''}
        onPressIn={() => setOpened(opened + 1)}
      />
      <InputFieldLabel label="Review Description" multiline numberOfLines={5} height={120} />
    </View>
  );
}

function Pickers() {
  const [province, setProvince] = useState('');
  const [room, setRoom] = useState(0);
  return (
    <View style={styles.column}>
      <DropDownPicker title="Title" menuData={['Mr', 'Mrs', 'Ms', 'Dr']} required />
      <DropDownPicker title="Gender" type="babyclub" menuStyle={{ width: 311 }} menuData={['BOY', 'GIRL']} />
      <DropDownPicker
        title="Province"
        type="province"
        value={province}
        menuData={provinces}
        hasError={province === 'Gauteng'}
        errorMessage="Please provide a valid province"
        onPress={() => setRoom(430)}
        setValue={(chosen) => {
          setProvince(chosen);
          setRoom(0);
        }}
      />
      <Text>{`Chosen: ${province}`}</Text>
      <View style={{ height: room }} />
    </View>
  );
}

function Ticks() {
  const [count, setCount] = useState(0);
  return (
    <View style={styles.row}>
      <CheckBox aria-label="Plain" handleCheckList={() => setCount(count + 1)} />
      <CheckBox aria-label="Dark" checked source={imageConstants.DarkCheck} hitSlop={20} />
      <CheckBox aria-label="Disabled" checked disabled />
      <Switch aria-label="Off" handleSwitch={() => setCount(count + 1)} />
      <Switch aria-label="On" check />
      <Switch aria-label="Fixed" check isDisabled />
      <Text>{`Changes: ${count}`}</Text>
    </View>
  );
}

function Sides() {
  const [earned, setEarned] = useState(false);
  return (
    <View style={styles.column}>
      <AccountSwitch aria-label="Citizen" leftText="Yes" rightText="No" />
      <View style={styles.dark}>
        <AccountSwitch
          leftText="Balance"
          rightText="Earned"
          switchManually={earned}
          emitActiveSwitch={(label) => setEarned(label === 'Earned')}
          trackColor="#005BAA"
          activeColor="#ffffff"
          activeTextColor="#003268"
          inActiveTextColor="#ffffff"
          switchContainer={{ width: 260 }}
        />
      </View>
    </View>
  );
}

export const fieldSamples: Samples = {
  'Sign-in fields': SignInFields,
  Fields: PlainFields,
  'Drop-downs': Pickers,
  'Ticks and switches': Ticks,
  'Two sides': Sides,
};

const styles = StyleSheet.create({
  column: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dark: { alignItems: 'center', padding: 8, backgroundColor: '#005BAA' },
});

import { useState } from 'react';
import { View } from 'react-native';
import { CustomButton } from '../../src/shell/widgets/CustomButton';
import { DraggableSheet } from '../../src/shell/widgets/DraggableSheet';
import { OverlaySheet } from '../../src/shell/widgets/OverlaySheet';
import { Text } from '../../src/shell/widgets/Text';
import { ToastMessage } from '../../src/shell/widgets/ToastMessage';
import type { Samples } from '.';
import { ProfileForm } from './forms';

const Actions = () => (
  <View style={{ gap: 16, paddingBottom: 16 }}>
    {['Add Medical Profile', 'Save your Address', 'Rooibos Hand Cream.', 'Rate your order', 'Book a visit'].map(
      (title) => (
        <View key={title} style={{ width: 343, padding: 16, gap: 48, borderRadius: 16, backgroundColor: '#F2F4F7' }}>
          <Text style={{ fontFamily: 'ITCAvantGardeStd-Demi', fontSize: 22, color: '#003268' }}>{title}</Text>
          <CustomButton width={107} height={24} textStyles={{ fontSize: 12 }}>
            Open
          </CustomButton>
        </View>
      ),
    )}
  </View>
);

/** Its buttons stand where a message usually does. */
function Messages() {
  const [message, setMessage] = useState('');
  const [isPaying, setIsPaying] = useState(false);
  return (
    <View style={{ flex: 1, justifyContent: 'flex-end', alignItems: 'center', gap: 8, paddingBottom: 16 }}>
      <CustomButton onPress={() => setMessage('Saved.')}>Say it</CustomButton>
      <CustomButton onPress={() => setIsPaying(true)}>Pay</CustomButton>
      <ToastMessage visible={!!message} message={message} bgColor="#84BF41" onDismiss={() => setMessage('')} />
      <OverlaySheet modalVisible={isPaying} heading="Pay" height={300} closeModal={() => setIsPaying(false)} />
    </View>
  );
}

export const pageSamples: Samples = {
  'Page with a message': Messages,
  LongFormPage: ProfileForm,
  'DraggableSheet: landing': () => (
    <DraggableSheet type="landing" actionNumber={5} snapPoints={['11%', '90%']}>
      <Actions />
    </DraggableSheet>
  ),
  'DraggableSheet: perkline': () => (
    <DraggableSheet type="perkline" snapPoints={['58%', '90%']}>
      <Actions />
    </DraggableSheet>
  ),
  'DraggableSheet: shopping': () => (
    <DraggableSheet type="shopping" snapPoints={[400, '90%']}>
      <Actions />
    </DraggableSheet>
  ),
  'DraggableSheet: other': () => (
    <DraggableSheet>
      <Actions />
    </DraggableSheet>
  ),
};

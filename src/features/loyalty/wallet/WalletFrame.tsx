import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { Header } from '../../../shell/header/Header';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { DraggableSheet } from '../../../shell/widgets/DraggableSheet';
import { HalfSwitch } from '../../../shell/widgets/HalfSwitch';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { cardBlue, cardDark } from '../cardColours';
import { SectionFailure } from '../SectionFailure';
import type { Member } from '../useStatement';
import { RowPlaces } from './RowPlaces';

type WalletFrameProps = {
  title: string;
  onHelp: () => void;
  /** The two views. */
  leftText: string;
  rightText: string;
  isRight: boolean;
  onSwitch: (isRight: boolean) => void;
  figure: string;
  /** Small, behind the figure. */
  unit?: string;
  caption?: ReactNode;
  /** What is known of the member: the figure and the sheet wait for it. */
  member: Pick<Member, 'figures' | 'absence' | 'retry'>;
  /** The sheet's content. */
  children: ReactNode;
};

/** A page with one figure of the loyalty card, and a sheet over it that tells how it came about. */
export function WalletFrame(props: WalletFrameProps) {
  const { title, onHelp, leftText, rightText, isRight, onSwitch, figure, unit, caption, member, children } = props;
  return (
    <View style={styles.page}>
      <View style={styles.rise}>
        <Picture source={imageConstants.PerklineRise} width={widthPx(375)} height={widthPx(101)} resizeMode="stretch" />
        <View style={styles.dark} />
      </View>
      <Header back isLight color={cardBlue} help helpPress={onHelp}>
        {title}
      </Header>
      <View style={styles.top}>
        <HalfSwitch
          isLight
          aria-label={title}
          leftText={leftText}
          rightText={rightText}
          isRight={isRight}
          onSwitch={onSwitch}
        />
        {member.figures && (
          <View>
            <Text style={styles.figure}>
              {figure}
              {unit && <Text style={styles.unit}>{` ${unit}`}</Text>}
            </Text>
            <Text style={styles.caption}>{caption}</Text>
          </View>
        )}
      </View>
      <DraggableSheet type="perkline" snapPoints={['58%', '90%']}>
        <View style={styles.sheet}>
          {member.absence === 'waiting' && <RowPlaces />}
          {member.absence === 'failed' && <SectionFailure about={title} retry={member.retry} />}
          {member.figures && children}
        </View>
      </DraggableSheet>
    </View>
  );
}

/** Bold inside a caption. */
export const Strong = ({ children }: { children: ReactNode }) => <Text style={styles.strong}>{children}</Text>;

/** "Spend R250 to qualify for cashback" */
export const HowToQualify = () => (
  <>
    {appConstants.Spend}
    <Strong>{appConstants.Rands}</Strong>
    {appConstants.QualifyCashback}
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: cardBlue },
  // The line ends just above the resting sheet.
  rise: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, justifyContent: 'flex-end' },
  dark: { height: '61%', marginTop: -1, backgroundColor: cardDark },
  top: { paddingTop: heightPx(8), paddingHorizontal: widthPx(16), gap: heightPx(24) },
  figure: { ...typeScale.figure, color: '#FFFFFF' },
  unit: { ...typeScale.name },
  caption: { ...typeScale.body, marginTop: heightPx(4), color: '#FFFFFF' },
  strong: { fontFamily: 'Roboto-Bold' },
  // The raised card of the tab bar stands in front of the sheet's end.
  sheet: { width: '100%', paddingBottom: heightPx(70) },
});

import { usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';

/** Only the way out: back, or a cross. */
export function PlainHeader({ close }: { close?: boolean }) {
  const { GrayWhite } = usePalette();
  return (
    <Header back={!close} close={close} color={GrayWhite}>
      {' '}
    </Header>
  );
}

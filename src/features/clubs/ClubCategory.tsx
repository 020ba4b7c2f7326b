import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { heightPx } from '../../shell/sizing';
import { Loader } from '../../shell/widgets/Loader';
import { PageScroll } from '../../shell/widgets/PageScroll';
import type { CmsPicture } from '../content/contentPage';
import { ClubHero } from './ClubHero';

type ClubCategoryProps = {
  Heading?: string;
  /** Shows the loader in place of everything below the header. */
  loading?: boolean;
  /** "clubs" leaves room for a bar that lies over the page's end. */
  fromPage: 'clubs' | 'partners';
  media?: CmsPicture | null;
  logo?: CmsPicture | null;
  children?: ReactNode;
};

/** The frame of a club's or a partner's page: its picture with its logo, and below them what there is to say. */
export function ClubCategory({ Heading, loading = false, fromPage, media, logo, children }: ClubCategoryProps) {
  const palette = usePalette();
  const styles = frameStyles(palette);
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Header back color={`${palette.GrayWhite}80`}>
          {Heading || ' '}
        </Header>
      </View>
      <Loader showLoader={loading} />
      {!loading && (
        <PageScroll showsVerticalScrollIndicator={false}>
          <ClubHero media={media} logo={logo} />
          {children}
          <View style={{ height: heightPx(fromPage === 'clubs' ? 220 : 60) }} />
        </PageScroll>
      )}
    </View>
  );
}

const frameStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    header: { opacity: 0.8 },
  }),
);

import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Text } from '../../../shell/widgets/Text';
import { ContentBlock } from '../../content/ContentBlock';
import { pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';

/** Articles by their picture and title. */
export function ArticleList({ data }: { data?: readonly CmsSubComponent[] }) {
  const styles = listStyles(usePalette());
  const articles = cmsSubComponents(data).filter(({ visible }) => visible === true);
  return (
    <ContentBlock title={appConstants.IntrestedArticles}>
      <View style={styles.list}>
        {articles.map(({ code, title, media }, place) => (
          <View key={code ?? title} style={[styles.article, place === 0 ? styles.first : styles.next]}>
            <View style={styles.picture}>
              <HalwenImageUri source={pictureAddress(media)} width={widthPx(88)} height={widthPx(72)} />
            </View>
            <Text style={styles.title}>{title}</Text>
          </View>
        ))}
      </View>
    </ContentBlock>
  );
}

const listStyles = themed((palette) =>
  StyleSheet.create({
    list: { paddingHorizontal: widthPx(16) },
    article: { paddingVertical: heightPx(12), flexDirection: 'row', alignItems: 'center', gap: widthPx(16) },
    first: { paddingTop: 0 },
    next: { borderTopWidth: 1, borderTopColor: palette.Line },
    picture: { borderRadius: 8, overflow: 'hidden' },
    title: { flex: 1, ...typeScale.button, color: palette.PrimaryDarkColor },
  }),
);

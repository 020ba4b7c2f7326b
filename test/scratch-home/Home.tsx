import { ScrollView, View } from 'react-native';
import { apiConstants } from '../../src/core/apiConstants';
import { dBConstants } from '../../src/core/dBConstants';
import { useContentPage } from '../../src/features/content/useContentPage';
import '../../src/features/content/homeRenderers';
import '../../src/features/content/storiesRenderer';
export function Home() {
  const stories = useContentPage(apiConstants.MyHalwenLandingUrl, dBConstants.StoriesUrl);
  const home = useContentPage(apiConstants.MyHalwenLandingUrl, dBConstants.MyHalwenLandingUrl);
  return (
    <ScrollView testID="home" style={{ backgroundColor: '#fff' }}>
      {stories.page?.components?.map((c, i) => <View key={i}>{c.visible && c.component}</View>)}
      {home.page?.components?.map((c, i) => <View key={i}>{c.visible && c.component}</View>)}
    </ScrollView>
  );
}

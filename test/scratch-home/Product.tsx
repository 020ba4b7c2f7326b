import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { apiConstants } from '../../src/core/apiConstants';
import { dBConstants } from '../../src/core/dBConstants';
import { getCmsComponents, type CmsPage } from '../../src/features/content/contentPage';
import { DeliveryCard } from '../../src/features/content/DeliveryCard';
import '../../src/features/content/productPageRenderers';
export function Product() {
  const [times, setTimes] = useState<Partial<CmsPage>>();
  const [page, setPage] = useState<Partial<CmsPage>>();
  useEffect(() => {
    getCmsComponents(apiConstants.PdpDeliveryTimesUrl, dBConstants.PdpDeliveryTimes).then(setTimes);
    getCmsComponents(apiConstants.PdpShoppingUrl, dBConstants.PdpShoppingUrl).then(setPage);
  }, []);
  const eta = 'Get it in 2-4 working days';
  return (
    <ScrollView style={{ backgroundColor: '#F2F6FB' }}>
      <DeliveryCard stockLevelStatus="inStock" eTAText={eta} deliveryTimesData={times} />
      <DeliveryCard stockLevelStatus="outOfStock" eTAText={eta} handleNotifyMe={() => alert('notify')} />
      <DeliveryCard otcFlag stockLevelStatus="inStock" eTAText={eta} />
      {page?.components?.map((c, i) => <View key={i}>{c.visible && c.component}</View>)}
    </ScrollView>
  );
}

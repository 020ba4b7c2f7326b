import { useEffect, useEffectEvent, useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { type CmsSubComponent, getCmsComponents } from '../../content/contentPage';

/** The ways to get an order that the back end's page offers; undefined while they are asked for. */
export function useShopOptions() {
  const [options, setOptions] = useState<readonly CmsSubComponent[]>();
  const load = async () => {
    setOptions(undefined);
    const { components } = await getCmsComponents(apiConstants.ShopSelectUrl, dBConstants.ShopSelectUrl);
    setOptions(components?.[0]?.subComponents?.filter(({ visible }) => visible === true) ?? []);
  };
  const start = useEffectEvent(load);
  useEffect(() => void start(), []);
  return { options, retry: load };
}

/** Any other way is a store. */
export const isDelivery = ({ title }: CmsSubComponent) => !!title?.toLowerCase().includes('delivery');

import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { recordsIn } from '../../../core/records';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import { Utility } from '../../../core/Utility';
import type { MapHandle, Region } from '../../../platform/MapView';
import type { Position } from '../../../platform/position';
import { TrackError } from '../../../platform/trackError';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { enableLocation } from '../EnableLocationOverlay';
import { LocationUtils, type MapRegion, RegionUtils, requestResolutionSettings } from '../mapRegion';
import { measuredFrom } from '../storeFacts';
import { type Store, type StoresAnswer, storeService, storesFailure, storesIn } from '../stores';
import { locationTexts } from '../texts';

/** What a store must have, by the index of the tab. */
const features: Record<string, string> = { '1': appConstants.Pharmacy, '2': appConstants.Clinic };

/** Finds stores around the customer, around the middle of the map, or by name. */
export function useStoreLocator(map: RefObject<MapHandle | null>) {
  const { busy, run } = useOneAtATime();
  const [notice, setNotice] = useState<{ message: string; again?: () => unknown }>({ message: '' });
  /** `again` makes another try at what the message is about. */
  const setMessage = (message: string, again?: () => unknown) => setNotice({ message, again });
  const [stores, setStores] = useState<Store[]>([]);
  const [region, setRegion] = useState<MapRegion>();
  const [isLocating, setIsLocating] = useState(true);
  /** Where the customer is, once somebody knows. */
  const [own, setOwn] = useState<Position>();
  const [tab, setTab] = useState('0');
  /** `note` stands in place of the stores that a search didn't bring. */
  const [search, setSearch] = useState({ isOpen: false, text: '', note: '' });
  const asked = useRef(0);
  const middle = useRef<Position>(undefined);
  /** What the map shows. */
  const visible = useRef<Position>(undefined);

  /** Only the answer to the latest question counts. Gives that answer. */
  const find = async (question: Promise<ServiceAnswer<StoresAnswer>>) => {
    const number = ++asked.current;
    const answer = await question;
    return number === asked.current ? answer : undefined;
  };

  /** The service counts from the place of the search; the customer wants to know how far they have to go. */
  const show = (found: Store[], place: Position | undefined, customer: Position | undefined) => {
    const isCounted = !customer || (place && isSame(customer, place));
    setStores(isCounted ? found : found.map((store) => measuredFrom(customer, store)));
    middle.current = place;
  };

  const findAround = async (place: Position, customer = own) => {
    middle.current = place;
    const answer = await find(storeService.around(place));
    if (!answer) return;
    show(storesIn(answer), place, customer);
    const failure = storesFailure(answer);
    if (!failure) return;
    middle.current = undefined; // the same place may be asked for again
    setMessage(failure, () => findAround(place, customer));
  };

  const findPosition = async () => {
    setIsLocating(true);
    const found = await RegionUtils();
    setIsLocating(false);
    setMessage(found.notice ?? '');
    if (found.fetchPosition) setOwn(found);
    return found;
  };

  const showSurroundings = async () => {
    const found = await findPosition();
    setRegion(found);
    await run(() => findAround(found, found.fetchPosition ? found : undefined));
  };

  const allowLocation = async () => {
    if (await enableLocation()) await showSurroundings();
    else setIsLocating(false);
  };

  const begin = useEffectEvent(async () => {
    requestResolutionSettings();
    if (!(await LocationUtils())) return allowLocation();
    await Utility.setValue(dBConstants.IsLocation, true);
    await showSurroundings();
  });
  useEffect(() => {
    begin().catch(TrackError);
  }, []);

  const findByName = async () => {
    const answer = await find(storeService.named(search.text));
    if (!answer) return;
    const isFound = storesIn(answer).length > 0;
    const failure = storesFailure(answer);
    if (isFound) show(storesIn(answer), undefined, own);
    setMessage(failure ?? '', findByName);
    const note = isFound ? '' : failure ? errorConstants.PleaseTryAgain : locationTexts.NoStoresFound;
    setSearch((before) => ({ ...before, note }));
  };

  const tryAgain = () =>
    run(
      async () => {
        setMessage('');
        await notice.again?.();
      },
      () => setMessage(errorConstants.TryAgain),
    );

  const turnSearch = (isOpen: boolean) => {
    setSearch({ isOpen, text: '', note: '' });
    setMessage(''); // it was about what showed before
  };

  const feature = features[tab];
  const shown = feature
    ? stores.filter(({ featureAttrList }) => recordsIn(featureAttrList).some((entry) => entry.feature === feature))
    : stores;

  return {
    stores,
    /** Those that the chosen tab leaves. */
    shown,
    region,
    isLocating,
    knowsPosition: !!own,
    near: search.text || (own ? locationTexts.NearYou : locationTexts.NearCapeTown),
    tab,
    chooseTab: setTab,
    feedback: {
      message: notice.message,
      ...(notice.again && { extraFunction: appConstants.Retry, onExtraFunction: tryAgain }),
      isLoading: busy,
      onDismiss: () => setMessage(''),
    },
    allowLocation: () => allowLocation().catch(TrackError),

    search: { ...search, note: search.note || (feature && !shown.length ? locationTexts.NoStoresFound : '') },
    openSearch: () => turnSearch(true),
    closeSearch: () => {
      turnSearch(false);
      const place = visible.current ?? region;
      if (place && (search.text || !middle.current)) findAround(place).catch(TrackError);
    },
    type: (text: string) => setSearch((before) => ({ ...before, text })),
    submit: () => {
      Keyboard.dismiss();
      if (search.text.trim().length < 3) setMessage(errorConstants.MiniMumText);
      else run(findByName, () => setMessage(errorConstants.TryAgain));
    },

    /** The map has come to rest. A phone's map says so even before anybody has moved it. */
    rest: (place: Region) => {
      visible.current = place;
      if (search.text || (middle.current && isSame(middle.current, place))) return;
      findAround(place).catch(TrackError);
    },
    goToOwnPlace: async () => {
      if (isLocating) return;
      try {
        const found = await findPosition();
        if (found.fetchPosition) map.current?.animateToRegion(found);
      } catch (error) {
        TrackError(error);
        setMessage(errorConstants.LocationNotAvilable);
      }
    },
  };
}

/** Within some ten metres. */
const isSame = (a: Position, b: Position) =>
  Math.abs(a.latitude - b.latitude) < 1e-4 && Math.abs(a.longitude - b.longitude) < 1e-4;

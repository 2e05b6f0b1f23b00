import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LocationRecord } from '@/services/places/LocationRecord';
import { type PlacePrediction, useGeolocation } from '@/services/places/useGeolocation';
import { marketplace } from '@/sites';
import { useIsMounted } from '../useIsMounted';
import { getCountryCode } from './getCountryCode';

const PAUSE = 300;

const plain = (text = '') => text.trim().toLowerCase();

/** The place that somebody has typed in full, or the only one that fits. */
const findTypedPlace = (places: PlacePrediction[], typed: string) =>
  places.find(({ structured_formatting }) => plain(structured_formatting.main_text) === plain(typed)) ??
  (places.length === 1 ? places[0] : undefined);

/** A place as a form may hold it: one read back from the API lacks some of its parts. */
export type KnownLocation = { formatted?: string | null; raw?: unknown };

type Options = { defaultLocation?: KnownLocation | null; onPress: (location: LocationRecord) => void };

export const useLocationSearch = ({ defaultLocation, onPress }: Options) => {
  const [startedFrom, setStartedFrom] = useState<KnownLocation | null>();
  const [inputValue, setInputValue] = useState('');
  const [selectedCountryCode, setSelectedCountryCode] = useState(marketplace.countryCode);
  const [suggestions, setSuggestions] = useState<PlacePrediction[]>([]);
  const [isNothingFound, setIsNothingFound] = useState(false);
  /** What was typed and then confirmed is no place. */
  const [isUnknown, setIsUnknown] = useState(false);
  const { geolocate, autocompleteSearch, loading, failure } = useGeolocation({
    countryCode: selectedCountryCode,
  });
  const isMounted = useIsMounted();
  const picks = useRef(0);

  if (defaultLocation && defaultLocation !== startedFrom) {
    setStartedFrom(defaultLocation);
    setInputValue(defaultLocation.formatted ?? '');
    setSelectedCountryCode(getCountryCode(defaultLocation.raw) ?? selectedCountryCode);
  }

  const search = useEffectEvent(async (text: string) => (text ? await autocompleteSearch(text) : null));
  useEffect(() => {
    let isOutdated = false;
    const timer = setTimeout(async () => {
      const found = await search(inputValue.trim());
      if (isOutdated) return;
      setSuggestions(found ?? []);
      // The address that it starts with needs no suggestions.
      setIsNothingFound(found?.length === 0 && inputValue !== startedFrom?.formatted);
    }, PAUSE);
    return () => {
      isOutdated = true;
      clearTimeout(timer);
    };
  }, [inputValue, selectedCountryCode]);

  const hand = (location: LocationRecord) => {
    setInputValue(location.formatted);
    onPress(location);
  };

  const choose = async ({ place_id }: PlacePrediction) => {
    picks.current += 1;
    const pick = picks.current;
    const location = await geolocate({ placeId: place_id });
    // Of two quick presses the last one counts, and none after the search has closed.
    if (location && isMounted() && pick === picks.current) hand(location);
  };

  return {
    inputValue,
    setInputValue: (text: string) => {
      // Leaving the field reports its text once more. Only another one takes back what was confirmed.
      if (text.trim() !== inputValue.trim()) {
        picks.current += 1;
        setIsUnknown(false);
      }
      setInputValue(text);
    },
    isUnknown,
    isNothingFound,
    suggestions,
    loading,
    failure: inputValue.trim() ? failure : undefined,
    selectedCountryCode,
    selectCountry: (countryCode: string) => {
      setSelectedCountryCode(countryCode);
      setInputValue('');
      setIsUnknown(false);
    },
    onLocate: (location: LocationRecord | null) => location && hand(location),
    onSuggestionPress: choose,
    /** Takes what was typed, where the service knows it. */
    onSubmit: async () => {
      const text = inputValue.trim();
      if (!text || text === startedFrom?.formatted) return;
      picks.current += 1;
      const pick = picks.current;
      const places = await autocompleteSearch(text);
      if (!places || !isMounted() || pick !== picks.current) return;
      const place = findTypedPlace(places, text);
      if (place) await choose(place);
      else setIsUnknown(true);
    },
  };
};

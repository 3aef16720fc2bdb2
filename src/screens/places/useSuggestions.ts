import { useEffect, useState } from 'react';
import { type PlaceSuggestion, suggestPlaces } from '@/services/places';

const LEAST_LENGTH = 3;
const TYPING_PAUSE = 200;

type Answer = { text: string; places: PlaceSuggestion[]; hasFailed?: boolean };

/** The places that match a text. The last ones stay in sight until the next have come. */
export function useSuggestions(key: string, text: string, country?: string) {
  const [answer, setAnswer] = useState<Answer>();
  const [attempt, setAttempt] = useState(0);
  const isAsked = text.length >= LEAST_LENGTH;
  if (!isAsked && answer) setAnswer(undefined);

  useEffect(() => {
    if (!isAsked) return;
    const outdated = new AbortController();
    const timer = setTimeout(() => {
      suggestPlaces(key, text, country, outdated.signal).then(
        (places) => setAnswer({ text, places }),
        () => outdated.signal.aborted || setAnswer({ text, places: [], hasFailed: true }),
      );
    }, TYPING_PAUSE);
    return () => {
      clearTimeout(timer);
      outdated.abort();
    };
  }, [key, text, country, isAsked, attempt]);

  const current = answer?.text === text ? answer : undefined;
  return {
    places: answer?.places ?? [],
    isSearching: isAsked && !current,
    hasFailed: !!current?.hasFailed,
    hasFoundNothing: !!current && !current.hasFailed && current.places.length === 0,
    retry() {
      setAnswer(undefined);
      setAttempt(attempt + 1);
    },
  };
}

/*
 * Asks a places web service for suggestions while an address is typed, and for the details of a
 * chosen place. Both calls go through one helper, which starts the request at once and returns the
 * promise of the answer paired with its abort controller. The caller can therefore cancel a
 * request that is out of date, and the same controller ends one that takes longer than 20 seconds.
 */
import { config } from '@/app/config/config';
import { apiPath } from '@/app/http/apiPath';
import type { RequestPair } from '@/app/http/QueryManager';

export type PlaceSuggestion = { place_id: string; description: string };
export type PlaceDetails = {
  address_components: { long_name: string; short_name?: string; types: string[] }[];
  formatted_address?: string;
};

const timeOutInMs = 20_000;

/** Failures are told to the caller alone: the address of a request holds the service's key. */
function askPlaces<Answer>(name: string, query: Record<string, string>): RequestPair<Answer> {
  const request = new AbortController();
  const timeOut = setTimeout(() => request.abort(), timeOutInMs);
  const path = apiPath(name, 'json', {
    ...query,
    language: 'fr',
    key: config.googleAutoCompleteKey,
  });
  const ask = async (): Promise<Answer> => {
    try {
      const answer = await fetch(`${config.googleAutoCompleteURL}/${path}`, {
        signal: request.signal,
      });
      if (!answer.ok) throw new Error(`The places service answered ${answer.status}`);
      // The `await` keeps the time limit running until the body is read. A bare return would reach
      // `finally`, and clear the timer, before that.
      return await answer.json();
    } finally {
      clearTimeout(timeOut);
    }
  };
  return [ask(), request];
}

export function searchPlaces(input: string): RequestPair<PlaceSuggestion[]> {
  const [answer, request] = askPlaces<{ predictions?: PlaceSuggestion[] }>('autocomplete', {
    input,
  });
  // An answer without `predictions` counts as no suggestions, so callers get an empty list rather
  // than undefined.
  return [answer.then(({ predictions = [] }) => predictions), request];
}

/** null when the service knows no more than the place's name. */
export function getPlaceDetails(placeId: string): RequestPair<PlaceDetails | null> {
  const [answer, request] = askPlaces<{ result?: PlaceDetails }>('details', { place_id: placeId });
  return [answer.then(({ result = null }) => result), request];
}

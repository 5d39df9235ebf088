/*
 * Looks for places once typing has paused for 300 ms, provided that the trimmed text has three
 * characters and the client is online. Any change of the question clears the timer and aborts the
 * request under way. A result is kept together with the text it answers, and comparing that with
 * the current text tells whether an answer is still due.
 */
import {useEffect, useState} from 'react';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLocalize} from '@src/hooks/useLocalize';
import Log from '@src/libs/diagnostics/Log';
import {findPlaces} from './placesService';
import type {Prediction} from './types';

const MIN_LENGTH = 3;
const TYPING_DELAY = 300;
const MAX_OPTIONS = 5;

/** The places that fit what was typed last. */
export function usePredictions(text: string, countries: readonly string[] | undefined, locationBias: string | undefined) {
    const {preferredLocale} = useLocalize();
    const {isOffline} = useNetwork();
    const [found, setFound] = useState<{text: string; predictions?: Prediction[]}>();
    const isWanted = text.trim().length >= MIN_LENGTH && !isOffline;
    // A caller may pass a new array on each render; joined to a text, the same codes do not
    // restart the effect.
    const countryList = countries?.join();

    useEffect(() => {
        if (!isWanted) {
            return undefined;
        }
        const request = new AbortController();
        const timer = setTimeout(() => {
            findPlaces({text: text.trim(), language: preferredLocale, countries: countryList?.split(','), locationBias}, request.signal)
                .then((predictions) => setFound({text, predictions}))
                .catch((error: unknown) => {
                    // An aborted request rejects as well, but a failure is meant here. Storing the
                    // text without predictions ends the loading, yet does not report that there
                    // are none.
                    if (!request.signal.aborted) {
                        Log.warn('[AddressSearch] No places were found', {error: String(error)});
                        setFound({text});
                    }
                });
        }, TYPING_DELAY);
        return () => {
            clearTimeout(timer);
            request.abort();
        };
    }, [text, isWanted, preferredLocale, countryList, locationBias]);

    const isLoading = isWanted && found?.text !== text;
    // The list stays while an address is typed on or corrected, but not under another one
    const isSameAddress = !!found && (text.startsWith(found.text) || found.text.startsWith(text));
    return {
        predictions: isWanted && isSameAddress ? (found.predictions ?? []).slice(0, MAX_OPTIONS) : [],
        isLoading,
        hasNone: isWanted && !isLoading && found?.predictions?.length === 0,
    };
}

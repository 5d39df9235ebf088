import {useEffect, useRef} from 'react';
import {useLocalize} from '@src/hooks/useLocalize';
import {getPlaceDetails} from './placesService';

/** Asks for all that is known of a proposed place. Only the last question is answered, and none once the field is gone. */
export function usePlaceDetails() {
    const {preferredLocale} = useLocalize();
    const lastRequest = useRef<AbortController>(undefined);
    useEffect(() => () => lastRequest.current?.abort(), []);
    return async (placeID: string) => {
        lastRequest.current?.abort();
        const request = new AbortController();
        lastRequest.current = request;
        const details = await getPlaceDetails(placeID, preferredLocale, request.signal);
        return request.signal.aborted ? undefined : details;
    };
}

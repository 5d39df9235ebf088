import type {Address} from '@src/types/lodex/people/PersonalDetails';

/** An address on one line: "Bryggen 7, 5003 Bergen, NO", or where states are named "1 Main St, Austin, TX 78701, US". */
export function describeAddress({street = '', city, state, zip, country}: Address): string {
    const place = state ? [city, [state, zip].filter(Boolean).join(' ')] : [[zip, city].filter(Boolean).join(' ')];
    return [...street.split('\n'), ...place, country]
        .map((part) => part?.trim())
        .filter(Boolean)
        .join(', ');
}

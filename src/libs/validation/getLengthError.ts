import {translateLocal} from '@src/libs/formats/Localize';

/** What is said about a text that is too long. The caller counts, since some limits are of letters and some of bytes. */
export function getLengthError(length: number, limit: number): string | undefined {
    return length > limit ? translateLocal('common.error.characterLimitExceedCounter', {length, limit}) : undefined;
}

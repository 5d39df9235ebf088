/*
 * Times a million lookups of one phrase through `translate`, and the same number through a plain
 * table of functions for comparison.
 */
import {IntlStore} from '@src/languages/IntlStore';
import {translate} from '@src/languages/translate';

const LOOKUPS = 1_000_000;

const table: Record<string, (parameters: {time: string}) => string> = {'statusPage.untilTime': ({time}) => `Until ${time}`};

function timeLookups(look: (time: string) => string) {
    let codes = 0;
    const start = performance.now();
    for (let lookup = 0; lookup < LOOKUPS; lookup += 1) {
        codes += look('6:00 PM').charCodeAt(0);
    }
    const taken = performance.now() - start;
    // Adding up the first letters puts every result to use. An empty text adds NaN, which ends in
    // this error too.
    if (codes !== LOOKUPS * 'U'.charCodeAt(0)) {
        throw new Error('The lookups gave another text');
    }
    return taken;
}

export async function lookUp() {
    await IntlStore.load('en');
    return timeLookups((time) => translate('en', 'statusPage.untilTime', {time}));
}

export const readProperty = () => timeLookups((time) => table['statusPage.untilTime']?.({time}) ?? '');

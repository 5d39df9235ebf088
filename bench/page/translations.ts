import {IntlStore} from '@src/languages/IntlStore';
import {translate} from '@src/languages/translate';

const LOOKUPS = 1_000_000;

const table: Record<string, (parameters: {time: string}) => string> = {'statusPage.untilTime': ({time}) => `Until ${time}`};

function timeLookups(look: (time: string) => string) {
    let length = 0;
    const start = performance.now();
    for (let lookup = 0; lookup < LOOKUPS; lookup += 1) {
        length += look('6:00 PM').length;
    }
    const taken = performance.now() - start;
    if (length !== LOOKUPS * 'Until 6:00 PM'.length) {
        throw new Error('The lookups gave another text');
    }
    return taken;
}

export async function lookUp() {
    await IntlStore.load('en');
    return timeLookups((time) => translate('en', 'statusPage.untilTime', {time}));
}

export const readProperty = () => timeLookups((time) => table['statusPage.untilTime']?.({time}) ?? '');

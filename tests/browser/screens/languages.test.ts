/*
 * Tours a different sample of screens in each language, because touring all of them in all
 * languages would multiply the work. Only stops that the owner can open without further steps take
 * part. The language is set at the service after signing in, and a reload then starts the client
 * with it.
 */
import {expect, test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {SORTED_LOCALES} from '@src/languages/locales';
import {setUpClient} from '../harness';
import {STOPS} from './addresses';
import {ILSE_ID} from './records';
import {OWNER} from './situations';
import {tour} from './tour';

const client = setUpClient();

const SAMPLE_SIZE = 12;

/** The steps that lead to the others find their buttons by the English words. */
const PLAIN_STOPS = STOPS.filter(({situation, before, reach}) => situation === OWNER && !before && !reach);

test.for(SORTED_LOCALES.map((locale, position) => [locale, position] as const))(
    'a sample of the screens is whole and accessible in %s',
    async ([locale, position]) => {
        const enter = async () => {
            const page = await client.signIn();
            client.service.world.change((change) => change.setOwn(ILSE_ID, LODEXKEYS.NVP_PREFERRED_LOCALE, locale));
            await page.reload();
            // The tour may only begin once the document itself names the new language.
            await page.locator(`html[lang="${locale}"]`).waitFor();
            return page;
        };
        // Every language gets other screens, from all areas.
        const step = Math.floor(PLAIN_STOPS.length / SAMPLE_SIZE);
        // With 240 plain stops the step is 20, so the language at position 3 gets stops 3, 23, 43
        // and so on, 12 in all. Positions below the step never share a stop.
        const sample = PLAIN_STOPS.filter((_, at) => at % step === position);
        expect(await tour(client, enter, sample)).toEqual({});
    },
);

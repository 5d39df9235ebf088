// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {acceptSpotnanaTerms, requestTravelAccess} from '.';

beforeAll(async () => (await startSignedInClient()).stop);

testWholeActions([
    {
        name: 'a request for travel',
        run: requestTravelAccess,
        isSilent: true,
        ignore: ['lastTravelSignupRequestTime'],
        accepted: () => expect(Lodex.getCached('betas')).toContain('isTravelVerified'),
    },
]);

test('terms count as accepted only when the service takes them', async () => {
    const accept = async (person: string) => {
        await switchPerson(person);
        await acceptSpotnanaTerms('domain');
        await untilAnswered();
        return [Lodex.getCached('nvp_travelSettings')?.hasAcceptedTerms, Object.values(Lodex.getCached('travelProvisioning')?.errors ?? {}).length];
    };
    expect(await accept('mira')).toEqual([undefined, 1]);
    expect(await accept('ilse')).toEqual([true, 0]);
});

// @vitest-environment node
import {beforeAll, expect} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getService, loginOf, startSignedInClient} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {mergeWithValidateCode, requestValidationCodeForAccountMerge} from './MergeAccounts';
import {addNewContactMethod} from './UserAccountActions';

const TOMAS = loginOf('tomas');

// Hands the service's stop function to vitest, which runs it as the teardown.
beforeAll(async () => (await startSignedInClient()).stop);

testWholeActions([
    {
        name: 'a merge with the account of an approver, whose login was refused as a further one before',
        as: 'amelie',
        // The first call tries to add a login that belongs to another account, which leaves the
        // refusal behind that the merge must clear. The second makes the service issue the code.
        prepare: () => {
            addNewContactMethod(TOMAS);
            requestValidationCodeForAccountMerge(TOMAS);
        },
        // The code is read only when the action runs, since it doesn't exist before the
        // preparation.
        run: () => mergeWithValidateCode(TOMAS, getService().codes.get(TOMAS) ?? ''),
        accepted: () =>
            expect(Lodex.getCached(LODEXKEYS.LOGIN_LIST)?.[TOMAS]).toEqual({
                partnerUserID: TOMAS,
                validatedDate: expect.any(String) as string,
            }),
        ignore: ['account/mergeWithValidateCode', 'account/getValidateCodeForAccountMerge', 'hasLoadedApp'],
    },
]);

// @vitest-environment node
import {beforeAll} from 'vitest';
import {getService, loginOf, startSignedInClient} from '../../../../tests/signedInClient';
import {testWholeActions} from '../../../../tests/wholeAction';
import {mergeWithValidateCode, requestValidationCodeForAccountMerge} from './MergeAccounts';

const TOMAS = loginOf('tomas');

beforeAll(async () => (await startSignedInClient()).stop);

testWholeActions([
    {
        name: 'a merge with the account of an approver',
        as: 'amelie',
        prepare: () => requestValidationCodeForAccountMerge(TOMAS),
        run: () => mergeWithValidateCode(TOMAS, getService().codes.get(TOMAS) ?? ''),
        ignore: ['account/mergeWithValidateCode', 'account/getValidateCodeForAccountMerge', 'hasLoadedApp'],
    },
]);

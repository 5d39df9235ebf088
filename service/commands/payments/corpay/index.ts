import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, noLimitedDelegate, notLocked, signedIn} from '../../../access';
import type {Handlers} from '../../../Command';
import {setUpdate} from '../../../records';
import {bankFieldsFor} from './bankFields';
import {createPersonalAccount} from './createAccount';
import {PICKLISTS} from './picklists';

/** The service plays the payment provider for accounts outside the United States. */
export const corpayHandlers: Handlers = {
    [READ_COMMANDS.GET_CORPAY_BANK_ACCOUNT_FIELDS]: allow(signedIn, ({text}) => {
        const fields = bankFieldsFor(text('countryISO'), text('currency'), text('isBusinessBankAccount') === 'true');
        return {lodexData: [setUpdate(LODEXKEYS.CORPAY_FIELDS, fields)]};
    }),
    [READ_COMMANDS.GET_CORPAY_ONBOARDING_FIELDS]: allow(signedIn, () => ({
        lodexData: [setUpdate(LODEXKEYS.CORPAY_ONBOARDING_FIELDS, {picklists: PICKLISTS})],
    })),
    [WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY]: allow(noLimitedDelegate, notLocked, createPersonalAccount),
};

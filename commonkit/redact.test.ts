/*
 * Checks that redaction hides private fields, however the record holding them is written down.
 */
import {expect, test} from 'vitest';
import {redact} from './redact';

test.each(['inputs', 'companyTaxID', 'beneficialOwner_4f-2a_ssnLast4', 'signerDateOfBirth', 'signer_street', 'BeneficiaryCPF'])(
    '%s is hidden in a record, in JSON text and in a form body',
    (name) => {
        const record = {[name]: '{"number":"5551234"}', bankAccountID: 77};
        const written = JSON.stringify(redact([record, JSON.stringify(record), `bankAccountID=77&${name}=5551234`]));
        expect(written).not.toContain('5551234');
        // The account ID stands once in each form, so three matches show that neighbouring fields
        // survive.
        expect(written.match(/77/g)).toHaveLength(3);
    },
);

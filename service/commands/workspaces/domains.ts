/*
 * Lets a domain's admin prove ownership through a TXT record, with a trial page in place of the
 * DNS provider. The order is to ask for a code, add it as a record on the page, then validate. The
 * code is kept in the admin's own domain record and the published one in a service note;
 * validation compares the two. Commands and page alike go through forDomainAdmins, which finds the
 * domain and checks the admin's access first.
 */
import {randomBytes} from 'node:crypto';
import {READ_COMMANDS, TRIAL_PAGES, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, refuse, signedIn} from '../../access';
import {trialPage} from '../../answers';
import type {Answer, Call, Handlers, Pages} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';

/** Domains stand in the records of each of their people. The service plays their DNS provider, and looks only there. */

const {DOMAIN, SHARED_NVP_PRIVATE_ADMIN_ACCESS} = LODEXKEYS.DARUZUZION;

interface Domain<Name extends string = never> extends Call<Name> {
    key: string;
    name: string;
    code: string;
    /** The note that holds the domain's TXT record. */
    recordKey: string;
}

const forDomainAdmins = <Name extends string = never>(work: (domain: Domain<Name | 'domainName'>) => Answer | void) =>
    allow<Name | 'domainName'>(signedIn, (call) => {
        const {vault} = call.service.world;
        const name = call.text('domainName');
        // Searches only the caller's own records. The "@" makes the whole domain match:
        // "pine.studio" does not find someone at "harborandpine.studio".
        const [key, record] =
            vault.entries(`${call.accountID}`, DOMAIN).find(([, domain]) => textOf(fieldsAt(domain).email).endsWith(`@${name}`)) ??
            refuse('No such domain');
        // The admin record has the same ending as the domain's key, under another prefix.
        if (!vault.read(`${call.accountID}`, `${SHARED_NVP_PRIVATE_ADMIN_ACCESS}${key.slice(DOMAIN.length)}`)) {
            refuse('Not an admin of this domain');
        }
        return work({...call, key, name, code: textOf(fieldsAt(record).validateCode), recordKey: `dnsRecord_${name}`});
    });

/**
 * Without a code nothing counts as published, whatever the note holds.
 */
const isPublished = ({service, code, recordKey}: Domain) => !!code && service.world.vault.read('service', recordKey) === code;

/**
 * A code that exists is given again, so asking twice does not spoil a record already added.
 * Otherwise 12 random bytes make 24 hex digits.
 */
export const domainHandlers: Handlers = {
    [READ_COMMANDS.GET_DOMAIN_VALIDATE_CODE]: forDomainAdmins(({change, accountID, key, code}) =>
        change.mergeOwn(accountID, key, {
            validateCode: code || `tallivo-verification=${randomBytes(12).toString('hex')}`,
            hasTrialDNS: true,
        }),
    ),
    [WRITE_COMMANDS.VALIDATE_DOMAIN]: forDomainAdmins((domain) =>
        isPublished(domain)
            ? domain.change.mergeOwn(domain.accountID, domain.key, {validated: true})
            : refuse('The TXT record was not found'),
    ),
};

export const domainPages: Pages = {
    [TRIAL_PAGES.DOMAIN_DNS]: forDomainAdmins<string>((domain) => {
        const {change, text, name, code, recordKey} = domain;
        const title = `DNS settings of ${name}`;
        // After saving, this goes on to the closing page, which is also shown at once if the
        // current code is already published.
        if (text('choice') === 'add') {
            change.note(recordKey, code || refuse('No code was asked for'));
        } else if (!isPublished(domain)) {
            return trialPage(domain, {
                title,
                text: `No real DNS is asked or changed. This page stands in for the provider. TXT record: ${code}`,
                buttons: [{label: 'Add the record', choice: 'add'}],
            });
        }
        return trialPage(domain, {title, text: 'The record is saved. Return to Tallivo to verify the domain.'});
    }),
};

import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import type {PlainTranslationPath} from '@src/languages/types';
import {isDomainPublic} from '@src/libs/people/LoginUtils';
import {extractUrlDomain, spellOutHost} from '@src/libs/text/Url';
import {isValidWebsite} from '@src/libs/validation/contactChecks';

/** A website as it is stored: with a scheme. */
export const completeWebsite = (text: string) => Str.sanitizeURL(text, CONST.COMPANY_WEBSITE_DEFAULT_SCHEME);

/** Why a text can't stand on invoices as the company's website. */
export function getCompanyWebsiteError(text: string): PlainTranslationPath | undefined {
    if (!text) {
        return 'common.error.fieldRequired';
    }
    const website = completeWebsite(text);
    if (!isValidWebsite(website)) {
        return 'bankAccount.error.website';
    }
    const domain = extractUrlDomain(spellOutHost(website));
    if (!domain || !Str.isValidDomainName(domain)) {
        return 'iou.invalidDomainError';
    }
    return isDomainPublic(domain) ? 'iou.publicDomainError' : undefined;
}

/*
 * Builds the fixed answer lists of the onboarding forms, which the server hands to the client as
 * they stand. `list` puts the item for no answer first and names each item by its position.
 */
import CONST from '@src/constants/CONST';
import type {CorpayOnboardingFields} from '@src/types/lodex/payments/Corpay';

/** Each of the provider's lists begins with an item that stands for no answer. */
const list = (...texts: string[]) =>
    [CONST.NON_USD_BANK_ACCOUNT.CORPAY_UNDEFINED_OPTION_VALUE, ...texts].map((stringValue, index) => ({name: `${index}`, stringValue}));

/**
 * `BusinessType` thus has '0' for no answer, '1' for 'Privately held' and '3' for 'Government
 * owned'. Adding a text in the middle renames those after it.
 */
export const PICKLISTS: CorpayOnboardingFields['picklists'] = {
    ApplicantType: list(
        'Corporation',
        'Limited liability company',
        'Partnership',
        'Sole proprietorship',
        'Non-profit organization',
        'Trust',
    ),
    NatureOfBusiness: list(
        'Agriculture',
        'Construction',
        'Design and media',
        'Education',
        'Finance and insurance',
        'Health care',
        'Hospitality',
        'Manufacturing',
        'Professional services',
        'Retail and wholesale',
        'Technology',
        'Transport',
        'Other',
    ),
    BusinessType: list('Privately held', 'Publicly listed', 'Government owned'),
    AnnualVolumeRange: list('Up to 25,000', '25,001 to 100,000', '100,001 to 500,000', '500,001 to 1,000,000', 'Over 1,000,000'),
    TradeVolumeRange: list('Up to 250', '251 to 1,000', '1,001 to 5,000', '5,001 to 25,000', 'Over 25,000'),
};

/*
 * Picks the picture for a card feed from its name. getCardFeedIcon compares the name with a table
 * of prefixes and falls back to themed drawings, while getFeedPlaidLogoUrl builds the address of a
 * bank's mark from the ID behind the "plaid." prefix.
 */
import {cardIcons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import type {ThemedIllustrations} from '@src/assets/illustrations/themed';
import CONST from '@src/constants/CONST';
import {ASSET_HOST} from '@src/constants/hosts';
import {rewriteUrlOntoApiRoot} from '@src/libs/server/Network/apiRoot';
import {getPlaidInstitutionId} from './feeds';

const {FEED_BANK_NAME: FEED} = CONST.COMPANY_CARD;

const FACES = [
    [CONST.TALLIVO_CARD.BANK, 'tallivo-card'],
    [FEED.VISA, 'visa'],
    [FEED.AMEX, 'american-express'],
    [FEED.AMEX_1205, 'american-express'],
    [FEED.AMEX_FILE_DOWNLOAD, 'american-express'],
    [FEED.MASTER_CARD, 'mastercard'],
    [FEED.AMEX_DIRECT, 'american-express'],
    [FEED.BANK_OF_AMERICA, 'bank-of-america'],
    [FEED.CAPITAL_ONE, 'capital-one'],
    [FEED.CHASE, 'chase'],
    [FEED.CITIBANK, 'citibank'],
    [FEED.WELLS_FARGO, 'wells-fargo'],
    [FEED.BREX, 'brex'],
    [FEED.STRIPE, 'stripe'],
] as const;

export function getCardFeedIcon(feed: string | undefined, illustrations: ThemedIllustrations): ImageAsset {
    // Matching by prefix gives a numbered feed such as "vcf1" the face of "vcf". An undefined feed
    // matches nothing and ends at the generic drawing.
    const face = FACES.find(([start]) => feed?.startsWith(start))?.[1];
    if (face) {
        return cardIcons[face];
    }
    return feed?.includes(FEED.CSV) ? illustrations.GenericCSVCompanyCardLarge : illustrations.GenericCompanyCardLarge;
}

/** Where the service keeps the mark of a bank that is reached through the bank-data service; empty for every other feed. */
export function getFeedPlaidLogoUrl(feed: string | undefined): string {
    const institutionID = getPlaidInstitutionId(feed);
    // An empty ID is returned as it is, before an address is built; encoding keeps the ID within
    // one path segment.
    return institutionID && rewriteUrlOntoApiRoot(`${ASSET_HOST}/images/plaid/${encodeURIComponent(institutionID)}.svg`);
}

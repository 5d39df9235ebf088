import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import type {CardFeeds, CompanyCardFeedData, DirectCardFeedData} from '@src/types/lodex/cards/CardFeeds';

const {FEED_BANK_NAME: FEED} = CONST.COMPANY_CARD;
const {BANKS, STEP} = CONST.COMPANY_CARDS;
const PLAID_PREFIX = `${CONST.BANK_ACCOUNT.SETUP_TYPE.PLAID}.`;

/** A feed's name begins with one of these; the first that fits holds. */
const BANK_NAMES = [
    [FEED.VISA, 'Visa'],
    [FEED.MASTER_CARD, 'Mastercard'],
    [FEED.AMEX, BANKS.AMEX],
    [FEED.STRIPE, BANKS.STRIPE],
    [FEED.AMEX_DIRECT, BANKS.AMEX],
    [FEED.BANK_OF_AMERICA, BANKS.BANK_OF_AMERICA],
    [FEED.CAPITAL_ONE, BANKS.CAPITAL_ONE],
    [FEED.CHASE, BANKS.CHASE],
    [FEED.CITIBANK, BANKS.CITI_BANK],
    [FEED.WELLS_FARGO, BANKS.WELLS_FARGO],
    [FEED.BREX, BANKS.BREX],
    [FEED.AMEX_1205, BANKS.AMEX],
    [FEED.AMEX_FILE_DOWNLOAD, BANKS.AMEX],
    [FEED.PEX, 'PEX'],
] as const;

const FILE_FEEDS = [FEED.VISA, FEED.MASTER_CARD, FEED.AMEX, FEED.AMEX_1205, FEED.STRIPE, FEED.CSV, FEED.PEX, FEED.AMEX_FILE_DOWNLOAD];

const FIRST_STEPS: Record<string, (typeof STEP)[keyof typeof STEP] | undefined> = {
    [BANKS.STRIPE]: STEP.CARD_INSTRUCTIONS,
    [BANKS.AMEX]: STEP.AMEX_CUSTOM_FEED,
    [BANKS.BREX]: STEP.BANK_CONNECTION,
    [BANKS.BANK_OF_AMERICA]: STEP.SELECT_FEED_TYPE,
    [BANKS.CAPITAL_ONE]: STEP.SELECT_FEED_TYPE,
    [BANKS.CHASE]: STEP.SELECT_FEED_TYPE,
    [BANKS.CITI_BANK]: STEP.SELECT_FEED_TYPE,
    [BANKS.WELLS_FARGO]: STEP.SELECT_FEED_TYPE,
};

export function getBankName(feed = ''): string {
    return feed.includes(FEED.CSV) ? CONST.COMPANY_CARDS.CARD_TYPE.CSV : (BANK_NAMES.find(([start]) => feed.startsWith(start))?.[1] ?? '');
}

/** A feed through the bank-data service is called "plaid." and the bank's ID there. */
export const getPlaidInstitutionId = (feed = '') => (feed.startsWith(PLAID_PREFIX) ? feed.slice(PLAID_PREFIX.length) : '');

/** Whether the bank sends files, so that nobody signs in to it. */
export const isFileBasedFeed = (feed = '') => FILE_FEEDS.some((start) => feed.startsWith(start)) || feed.includes(FEED.CSV);

export const getCorrectStepForSelectedBank = (bank: string) => FIRST_STEPS[bank] ?? STEP.CARD_TYPE;

/** The feeds of a record. The switches leave out those on their way out, and those that the bank has not begun to deliver. */
export function selectCompanyFeeds(
    feeds: CardFeeds | undefined,
    shouldHideRemoved = false,
    shouldHidePending = false,
): Record<string, CompanyCardFeedData> {
    const isShown = ([feed, {pendingAction, pending}]: [string, CompanyCardFeedData]) =>
        feed !== CONST.TALLIVO_CARD.BANK &&
        !(shouldHideRemoved && pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE) &&
        !(shouldHidePending && pending);
    return Object.fromEntries(Object.entries(feeds?.settings?.companyCards ?? {}).filter(isShown));
}

/** Adds what tells a further feed of files from the first of its type: "Visa (1)". */
export function withFeedNumber(name: string, feed = ''): string {
    const type = FILE_FEEDS.find((start) => feed.startsWith(start)) ?? feed;
    const number = feed.slice(type.length);
    return name && /^\d+$/.test(number) ? `${name} (${number})` : name;
}

/** What an admin called a feed, or else its bank: "Visa cards" with the switch, "Visa" without. */
export function getFeedDisplayName(
    feed: string | undefined,
    nicknames?: Record<string, string>,
    shouldSayCards = true,
): string | undefined {
    const feedName = getBankName(feed);
    const formatted = feedName && shouldSayCards ? translateLocal('workspace.companyCards.feedName', {feedName}) : feedName;
    return nicknames?.[feed ?? ''] || withFeedNumber(formatted, feed) || undefined;
}

export const getFeedFundID = (workspaceAccountID: number, feed: CompanyCardFeedData | undefined) => feed?.domainID || workspaceAccountID;

/** The feed that was shown last while it is there, else the first. */
export function pickSelectedFeed(lastSelectedFeed: string | undefined, feeds: CardFeeds | undefined): string | undefined {
    const names = Object.keys(selectCompanyFeeds(feeds, true));
    return names.find((name) => name === lastSelectedFeed) ?? names.at(0);
}

/** The first feed of a type is called as the type; later ones get the lowest free number behind it. */
export function buildNewFeedKey(feedType: string, feeds: CardFeeds | undefined): string {
    const taken = feeds?.settings?.companyCards ?? {};
    let key = feedType;
    for (let number = 1; key in taken; number += 1) {
        key = `${feedType}${number}`;
    }
    return key;
}

export const needsBankReconnection = (details: DirectCardFeedData | undefined) =>
    !!details?.expiration && details.expiration * 1000 <= Date.now();

/** The account whose feeds or settings a store key holds. */
export const fundIDOfSettingsKey = (key: string) => Number(key.slice(key.lastIndexOf('_') + 1)) || undefined;

/** A workspace's own feeds, then those of domains that name it. Only the latter carry `domainID`. */
export function mergeWorkspaceFeeds(
    policyID: string,
    own: CardFeeds | undefined,
    allFeeds: Record<string, CardFeeds | undefined>,
): CardFeeds {
    const companyCards = {...own?.settings?.companyCards};
    const companyCardNicknames = {...own?.settings?.companyCardNicknames};
    const oAuthAccountDetails = {...own?.settings?.oAuthAccountDetails};
    for (const [key, {settings = {}} = {}] of Object.entries(allFeeds)) {
        for (const [feed, entry] of Object.entries(settings.companyCards ?? {})) {
            if (entry.preferredPolicy !== policyID || feed in companyCards) {
                continue;
            }
            companyCards[feed] = {...entry, domainID: fundIDOfSettingsKey(key)};
            Object.assign(companyCardNicknames, settings.companyCardNicknames?.[feed] && {[feed]: settings.companyCardNicknames[feed]});
            Object.assign(oAuthAccountDetails, settings.oAuthAccountDetails?.[feed] && {[feed]: settings.oAuthAccountDetails[feed]});
        }
    }
    return {isLoading: own?.isLoading, settings: {companyCards, companyCardNicknames, oAuthAccountDetails}};
}

export const isDirectFeedCountry = (country: string | undefined) =>
    (CONST.PLAID_SUPPORT_COUNTRIES as readonly string[]).includes(country ?? '');

/** The country whose banks are offered first: the user's own where it pays in the workspace's currency, else the first that does. */
export function getPlaidCountryFromCurrency(
    currency: string | undefined,
    currencyList: Record<string, {countries?: string[]} | null | undefined> | undefined,
    ownCountry?: string,
): string {
    const countries = currencyList?.[currency ?? '']?.countries ?? [];
    if (ownCountry && countries.includes(ownCountry)) {
        return ownCountry;
    }
    return CONST.PLAID_SUPPORT_COUNTRIES.find((country) => countries.includes(country)) ?? countries.at(0) ?? '';
}

/** The currencies of the countries in which the programme for Britain and the EU runs. */
export const supportsUkEuCard = (currency: string | undefined) => currency === CONST.CURRENCY.GBP || currency === CONST.CURRENCY.EUR;

/** The steps that find out how a feed is to be connected. */
import {useState} from 'react';
import {CardFeedIcon} from '@src/components/cards/CardFeedIcon';
import {MarkedText} from '@src/components/controls/MarkedText';
import CONST from '@src/constants/CONST';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {DIRECT_FEEDS} from '@src/constants/sideTables';
import {useDefaultBankCountry} from '@src/hooks/cards/useFeed';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearAddNewCardFlow} from '@src/libs/actions/cards/companyCardFeeds';
import {getCorrectStepForSelectedBank, isDirectFeedCountry} from '@src/libs/cards/CardUtils';
import {searchCountryOptions} from '@src/libs/formats/countries';
import {StringUtils} from '@src/libs/text/StringUtils';
import {ChoiceStep} from '../ChoiceStep';
import {moveTo, STEP, TEXTS} from './flow';
import type {StepProps} from './flow';

const {BANKS, FEED_TYPE, AMEX_CUSTOM_FEED} = CONST.COMPANY_CARDS;
const {VISA, MASTER_CARD, AMEX, STRIPE, AMEX_DIRECT} = CONST.COMPANY_CARD.FEED_BANK_NAME;
/**
 * Stands for a row of SelectFeedType alone: choosing it leads to the bank list and is not stored
 * as the feed type.
 */
const BY_BANK = 'byBank';
/**
 * The countries on offer. A suggested default country outside this list is ignored by
 * SelectCountryStep.
 */
const COUNTRIES = (Object.keys(ALL_COUNTRIES) as Array<keyof typeof ALL_COUNTRIES>).filter(
    (code) => !CONST.PLAID_EXCLUDED_COUNTRIES.some((excluded) => excluded === code),
);

/**
 * Stripe is handled apart from the table of direct feeds. A bank missing from that table gives
 * undefined, which the callers pass on as the feed type.
 */
const feedOfBank = (bank: string) => (bank === BANKS.STRIPE ? STRIPE : DIRECT_FEEDS[bank]);

/**
 * Asks for the bank's country, which decides the way the flow takes. The search text lives here
 * while ChoiceStep keeps the pick, so a picked row stays chosen even when a later search hides it.
 */
export function SelectCountryStep({policyID, data, onExit}: StepProps) {
    const {translate, localeCompare, preferredLocale} = useLocalize();
    const [search, setSearch] = useState('');
    const defaultCountry = useDefaultBankCountry(policyID);
    const all = COUNTRIES.map((value) => {
        const text = translate(`allCountries.${value}`);
        // Code and name are joined so that the search has both to match against. ChoiceStep works
        // out isSelected anew, so the false here has no effect on what is marked.
        return {value, text, keyForList: value, isSelected: false, searchValue: StringUtils.sanitizeString(`${value}${text}`)};
    });
    const choices = searchCountryOptions(
        search,
        all.toSorted((one, other) => localeCompare(one.text, other.text)),
        preferredLocale,
    );
    return (
        <ChoiceStep
            testID="SelectCountryStep"
            heading={translate(`${TEXTS}.whereIsYourBankLocated`)}
            choices={choices}
            defaultValue={data.selectedCountry ?? COUNTRIES.find((code) => code === defaultCountry)}
            errorKey={`${TEXTS}.error.pleaseSelectCountry`}
            searchInputOptions={{
                label: translate('common.search'),
                value: search,
                onChangeText: setSearch,
                headerMessage: choices.length === 0 ? translate('common.noResultsFound') : '',
            }}
            onBackButtonPress={onExit}
            onSubmit={(selectedCountry) => {
                // Answers given for another country must not carry over. The clearing has to come
                // before moveTo, or it would wipe the data just written. Confirming the same
                // country again keeps them.
                if (selectedCountry !== data.selectedCountry) {
                    clearAddNewCardFlow();
                }
                // A country with direct feeds goes on to the feed type, with the direct one marked
                // beforehand. Elsewhere the custom type is set at once and that question is
                // skipped.
                const isDirect = isDirectFeedCountry(selectedCountry);
                moveTo(isDirect ? STEP.SELECT_FEED_TYPE : STEP.CARD_TYPE, {
                    selectedCountry,
                    selectedFeedType: isDirect ? FEED_TYPE.DIRECT : FEED_TYPE.CUSTOM,
                });
            }}
        />
    );
}

/**
 * Comes first when the flow starts without a country, or after the feed type when its bank row is
 * chosen. Going back to the feed type clears the bank, since SelectFeedType hides that row and
 * changes its direct path while a bank is set. Choosing a bank drops an older token, so that
 * ConnectStep takes the path without Plaid.
 */
export function SelectBankStep({data, onExit}: StepProps) {
    const {translate} = useLocalize();
    return (
        <ChoiceStep
            testID="SelectBankStep"
            heading={translate(`${TEXTS}.whoIsYourBankAccount`)}
            choices={Object.values(BANKS).map((bank) => ({
                value: bank,
                text: bank === BANKS.OTHER ? translate(`${TEXTS}.other`) : bank,
                leftElement: <CardFeedIcon feed={feedOfBank(bank)} />,
            }))}
            defaultValue={data.selectedBank}
            errorKey={`${TEXTS}.error.pleaseSelectBank`}
            onBackButtonPress={data.selectedCountry ? () => moveTo(STEP.SELECT_FEED_TYPE, {selectedBank: null}) : onExit}
            onSubmit={(selectedBank) =>
                moveTo(getCorrectStepForSelectedBank(selectedBank), {selectedBank, feedType: feedOfBank(selectedBank), publicToken: null})
            }
        />
    );
}

/** Without a bank, a direct feed goes through the bank-data service; the banks with a sign-in of their own are all in the United States. */
export function SelectFeedType({data: {selectedBank, selectedCountry, selectedFeedType}}: StepProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const offersBanks = !selectedBank && selectedCountry === CONST.COUNTRY.US;
    const submit = (choice: typeof FEED_TYPE.CUSTOM | typeof FEED_TYPE.DIRECT | typeof BY_BANK) => {
        if (choice === BY_BANK) {
            moveTo(STEP.SELECT_BANK);
            return;
        }
        // The bank decides the direct path: with one, the bank connection; without one, Plaid. A
        // custom feed goes to the card type in both cases.
        const directStep = selectedBank ? STEP.BANK_CONNECTION : STEP.PLAID_CONNECTION;
        const feedType = selectedBank ? feedOfBank(selectedBank) : undefined;
        // The older token is dropped because later steps tell a Plaid login from the other paths
        // by its presence.
        moveTo(choice === FEED_TYPE.DIRECT ? directStep : STEP.CARD_TYPE, {selectedFeedType: choice, feedType, publicToken: null});
    };
    return (
        <ChoiceStep
            testID="SelectFeedType"
            heading={translate(`${TEXTS}.howDoYouWantToConnect`)}
            description={<MarkedText style={styles.textSupporting} html={translateHTML(`${TEXTS}.learnMoreAboutOptions`)} />}
            choices={[
                {
                    value: FEED_TYPE.DIRECT,
                    text: translate('workspace.companyCards.directFeed'),
                    alternateText: translate(`${TEXTS}.directFeedDetails`),
                },
                {
                    value: FEED_TYPE.CUSTOM,
                    text: translate('workspace.companyCards.commercialFeed'),
                    alternateText: translate(selectedBank ? `${TEXTS}.commercialFeedDetails` : `${TEXTS}.commercialFeedPlaidDetails`),
                },
                ...(offersBanks
                    ? [
                          {
                              value: BY_BANK,
                              text: translate(`${TEXTS}.other`),
                              alternateText: [...Object.keys(DIRECT_FEEDS), BANKS.STRIPE].join(', '),
                          } as const,
                      ]
                    : []),
            ]}
            defaultValue={selectedFeedType}
            errorKey={`${TEXTS}.error.pleaseSelectFeedType`}
            onBackButtonPress={() => moveTo(selectedBank ? STEP.SELECT_BANK : STEP.SELECT_COUNTRY)}
            onSubmit={submit}
        />
    );
}

/**
 * Chooses the card programme for a custom feed. A changed programme clears feedDetails, since each
 * one asks for different fields; confirming the same one keeps what was entered.
 */
export function CardTypeStep({data: {feedType, selectedBank, selectedCountry}}: StepProps) {
    const {translate} = useLocalize();
    // Amex is offered only when no bank was chosen. A feedType outside this list leaves no row
    // marked.
    const programmes = [MASTER_CARD, VISA, ...(selectedBank ? [] : [AMEX])];
    // The whole "or" is the condition: a direct country or a chosen bank leads back to the feed
    // type. With neither, back leads to the country, because SelectCountryStep skipped the feed
    // type on the way here. The bank OTHER overrides this below and returns to the bank list.
    const afterCountry = isDirectFeedCountry(selectedCountry ?? undefined) || selectedBank ? STEP.SELECT_FEED_TYPE : STEP.SELECT_COUNTRY;
    return (
        <ChoiceStep
            testID="CardTypeStep"
            heading={translate(`${TEXTS}.yourCardProvider`)}
            choices={programmes.map((value) => ({
                value,
                text: translate(`${TEXTS}.cardProviders.${value}`),
                leftElement: <CardFeedIcon feed={value} />,
            }))}
            defaultValue={programmes.find((value) => value === feedType)}
            errorKey={`${TEXTS}.error.pleaseSelectProvider`}
            onBackButtonPress={() => moveTo(selectedBank === BANKS.OTHER ? STEP.SELECT_BANK : afterCountry)}
            onSubmit={(value) => moveTo(STEP.CARD_INSTRUCTIONS, {feedType: value, ...(value !== feedType && {feedDetails: null})})}
        />
    );
}

/** Corporate cards come as files; the others by a sign-in. */
export function AmexCustomFeed() {
    // No default is given, so a kind has to be picked each time the step opens. Corporate cards
    // start with empty feedDetails for DetailsStep to fill in; the other two need none and go
    // straight to the connection.
    const {translate} = useLocalize();
    const {CORPORATE, BUSINESS, PERSONAL} = AMEX_CUSTOM_FEED;
    const kinds = [
        [CORPORATE, 'amexCorporate'],
        [BUSINESS, 'amexBusiness'],
        [PERSONAL, 'amexPersonal'],
    ] as const;
    return (
        <ChoiceStep
            testID="AmexCustomFeed"
            heading={translate(`${TEXTS}.howDoYouWantToConnect`)}
            choices={kinds.map(([value, details]) => ({value, text: value, alternateText: translate(`${TEXTS}.${details}`)}))}
            errorKey={`${TEXTS}.error.pleaseSelectFeedType`}
            onBackButtonPress={() => moveTo(STEP.SELECT_BANK)}
            onSubmit={(kind) =>
                kind === CORPORATE
                    ? moveTo(STEP.CARD_INSTRUCTIONS, {feedType: AMEX, feedDetails: null})
                    : moveTo(STEP.BANK_CONNECTION, {feedType: AMEX_DIRECT})
            }
        />
    );
}

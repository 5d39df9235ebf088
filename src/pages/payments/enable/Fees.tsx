/*
 * Renders the wallet's price list twice over: a short list of rows, then a collapsible section
 * with an explanation for each item. Two tables of translation keys supply the rows that cost
 * nothing, and the one charged fee is built once and placed in both lists. The stored program ID
 * decides which issuer is named. Amounts are formatted through convertToDisplayString, so the
 * texts receive them as finished strings.
 */
import {CollapsibleSection} from '@src/components/controls/CollapsibleSection';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {LeaderLine} from '@src/components/payments/LeaderLine';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';

const {BANCORP_WALLET_PROGRAM_ID, PROGRAM_ISSUERS, TRANSFER_METHOD_TYPE_FEE} = CONST.WALLET;
/**
 * The instant transfer costs a percentage with a minimum. Both figures feed the short row and the
 * long explanation, so a change in the constants reaches both.
 */
const {RATE, MINIMUM_FEE} = TRANSFER_METHOD_TYPE_FEE.INSTANT;
/**
 * Counted in cents: 25,000,000 / 100 = 250,000 in whole units of the currency.
 */
const INSURED_CENTS = 25_000_000;

/**
 * These rows show a zero amount without looking anything up, so an item that costs something
 * doesn't belong here. The key doubles as the React key and must stay unique, and as const keeps
 * the literal types that tell the keys apart from arbitrary strings.
 */
const FREE = [
    'termsStep.monthlyFee',
    'termsStep.shortTermsForm.perPurchase',
    'termsStep.shortTermsForm.atmWithdrawal',
    'termsStep.shortTermsForm.cashReload',
    'termsStep.shortTermsForm.atmBalanceInquiry',
    'termsStep.shortTermsForm.customerService',
    'termsStep.shortTermsForm.inactivityAfterTwelveMonths',
] as const;

/**
 * Pairs of title and explanation, in that order, as the destructuring below relies on it. These
 * rows show zero as well, and the title serves as the React key.
 */
const EXPLAINED = [
    ['termsStep.longTermsForm.openingAccountTitle', 'termsStep.longTermsForm.openingAccountDetails'],
    ['termsStep.monthlyFee', 'termsStep.longTermsForm.monthlyFeeDetails'],
    ['termsStep.longTermsForm.customerServiceTitle', 'termsStep.longTermsForm.customerServiceDetails'],
    ['termsStep.inactivity', 'termsStep.longTermsForm.inactivityDetails'],
    ['termsStep.longTermsForm.sendingFundsTitle', 'termsStep.longTermsForm.sendingFundsDetails'],
    ['termsStep.electronicFundsWithdrawal', 'termsStep.longTermsForm.electronicFundsStandardDetails'],
] as const;

/** What the wallet costs: in short, and below it in full. */
export function Fees() {
    const styles = useThemeStyles();
    const {translate, translateHTML, numberFormat, wordSpace} = useLocalize();
    const consult = useRule();
    const [programID] = useLodex(LODEXKEYS.USER_WALLET, {selector: (wallet) => wallet?.walletProgramID});
    // An unknown or not yet loaded program falls to the second issuer, the same fallback rule that
    // Agreements applies to its link.
    const walletProgram = programID === BANCORP_WALLET_PROGRAM_ID ? PROGRAM_ISSUERS.BANCORP_BANK : PROGRAM_ISSUERS.TALLIVO_PAYMENTS;
    // The names follow the order of the returned array: the formatted zero first, then the
    // formatted minimum fee. Swapping either side alone would print the fee on the free rows.
    const [nothing, amount] = consult(() => [convertToDisplayString(0), convertToDisplayString(MINIMUM_FEE)]);
    // An element and not a component, so it can stand in both lists with identical figures. With a
    // RATE of 1.5 and English number formatting, the amount would begin with "1.5%", followed by
    // the translated minimum.
    const instant = (
        <LeaderLine
            label={translate('termsStep.shortTermsForm.electronicFundsWithdrawalInstant')}
            amount={`${numberFormat(RATE)}% ${translate('termsStep.shortTermsForm.electronicFundsInstantFeeMin', {amount})}`}
        />
    );
    // Gives the small print one style; it expects text that is already translated.
    const note = (text: string) => <Text style={styles.textLabelSupporting}>{text}</Text>;
    // In the first sentence, an issuer ending in "N.A." before a full stop would give "N.A..",
    // which is shortened to "N.A.". A string pattern replaces the first match only, so a second
    // doubled stop would remain.
    return (
        <View style={styles.gap3}>
            {/* The name of a bank may bring the full stop along */}
            <Text>{translate('termsStep.shortTermsForm.tallivoPaymentsAccount', {walletProgram}).replace('..', '.')}</Text>
            {FREE.map((key) => (
                <LeaderLine key={key} label={translate(key)} amount={nothing} />
            ))}
            <Text style={styles.textStrong}>{translate('termsStep.shortTermsForm.weChargeOneFee')}</Text>
            {instant}
            {note(`${translate('termsStep.noOverdraftOrCredit')}${wordSpace}${translate('termsStep.shortTermsForm.fdicInsurance')}`)}
            <RenderHTML
                style={styles.textLabelSupporting}
                html={`${translateHTML('termsStep.shortTermsForm.generalInfo')}${wordSpace}${translateHTML('termsStep.shortTermsForm.conditionsDetails')}`}
            />
            <CollapsibleSection title={translate('termsStep.longTermsForm.listOfAllFees')}>
                <View style={styles.gap3}>
                    {EXPLAINED.map(([title, details]) => (
                        <View key={title}>
                            <LeaderLine label={translate(title)} amount={nothing} />
                            {note(translate(details))}
                        </View>
                    ))}
                    {instant}
                    {note(translate('termsStep.longTermsForm.electronicFundsInstantDetails', {percentage: RATE, amount}))}
                    {note(
                        translate('termsStep.longTermsForm.fdicInsuranceBancorp', {
                            amount: consult(() => convertToDisplayString(INSURED_CENTS)),
                        }),
                    )}
                    {note(translate('termsStep.longTermsForm.contactTallivoPayments'))}
                    {note(translate('termsStep.longTermsForm.generalInformation'))}
                    <TextLink href={CONST.FEES_URL}>{translate('termsStep.longTermsForm.printerFriendlyView')}</TextLink>
                </View>
            </CollapsibleSection>
        </View>
    );
}

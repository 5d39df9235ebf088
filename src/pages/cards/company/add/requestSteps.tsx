/** The steps that ask a card programme for a feed of files. */
import {TextInput} from '@src/components/controls/TextInput';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {getBankName} from '@src/libs/cards/CardUtils';
import {Parser} from '@src/libs/text/Parser';
import {CardsPane} from '../CardsPane';
import {StepButton} from '../StepButton';
import {getCardNameError} from '@src/libs/cards/getCardNameError';
import {moveTo, STEP, TEXTS} from './flow';
import type {StepProps} from './flow';

const FORM_ID = LODEXKEYS.FORMS.ADD_NEW_CARD_FEED_FORM;
const {BANKS} = CONST.COMPANY_CARDS;
const {VISA, MASTER_CARD, AMEX, STRIPE} = CONST.COMPANY_CARD.FEED_BANK_NAME;

/**
 * For each programme, the help link and the fields DetailsStep asks for. The first item of a pair
 * is both the form's input ID and the key in feedDetails; the second ends the translation path of
 * the label. Stripe has no entry, as its path skips the details.
 */
const DETAILS = {
    [VISA]: {
        help: CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP,
        fields: [
            ['processorID', 'vcf.processorLabel'],
            ['bankID', 'vcf.bankLabel'],
            ['companyID', 'vcf.companyLabel'],
        ],
    },
    [MASTER_CARD]: {help: CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS, fields: [['distributionID', 'cdf.distributionLabel']]},
    [AMEX]: {help: CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP, fields: [['deliveryFileName', 'gl1025.fileNameLabel']]},
} as const;

/**
 * Visa is the fallback for every other feed type, a missing one included. Stripe would end up
 * there too, so CardInstructionsStep has to test for it first.
 */
const programmeOf = ({feedType}: StepProps['data']) => [MASTER_CARD, AMEX].find((known) => known === feedType) ?? VISA;
/**
 * Visa with no bank, or with OTHER, needs a name; Visa with a named bank does not, and Amex never
 * does. CardInstructionsStep and DetailsStep both ask this, so that going forward and going back
 * agree on whether CardNameStep is in the path.
 */
const needsBankName = ({feedType, selectedBank}: StepProps['data']) => feedType !== AMEX && (!selectedBank || selectedBank === BANKS.OTHER);

/**
 * For Stripe this is the whole request, so its button puts feedDetails with just a bank name into
 * the flow; StatementCloseDateStep adds no feed without them. The other programmes pass no data
 * here and gather their details in the steps that follow.
 */
export function CardInstructionsStep({data}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isStripe = data.feedType === STRIPE;
    const programme = isStripe ? STRIPE : programmeOf(data);
    const introductions = {[VISA]: 'visa', [MASTER_CARD]: 'mastercard', [AMEX]: 'heading', [STRIPE]: 'heading'} as const;
    // The "isStripe && step" form gives the Stripe step or falls through to the rest, which relies
    // on step names not being empty. The bank AMEX has a step of its own for the kind of card, so
    // it goes back there and not to the card type.
    const stepBefore = (isStripe && STEP.SELECT_BANK) || (data.selectedBank === BANKS.AMEX ? STEP.AMEX_CUSTOM_FEED : STEP.CARD_TYPE);
    // Mastercard with OTHER, for example, leads to the name step, and Mastercard with a named bank
    // straight to the details.
    const stepAfter = (isStripe && STEP.SELECT_STATEMENT_CLOSE_DATE) || (needsBankName(data) ? STEP.CARD_NAME : STEP.CARD_DETAILS);
    return (
        <CardsPane
            testID="CardInstructionsStep"
            heading={translate(`${TEXTS}.enableFeed.title`, {provider: getBankName(programme)})}
            description={translate(`${TEXTS}.enableFeed.${introductions[programme]}`)}
            shouldUseScrollView
            onBackButtonPress={() => moveTo(stepBefore)}
            footer={
                <StepButton
                    text={isStripe ? translate('common.submit') : undefined}
                    onSubmit={() => moveTo(stepAfter, isStripe ? {feedDetails: {bankName: BANKS.STRIPE}} : undefined)}
                />
            }
        >
            <View style={styles.ph5}>
                <RenderHTML html={Parser.replace(translate(`${TEXTS}.enableFeed.${programme}`))} />
            </View>
        </CardsPane>
    );
}

/**
 * The name is trimmed and kept as bankName in the flow, where DetailsStep picks it up for the
 * request. Both steps use the same form ID, so their input IDs have to stay different.
 */
export function CardNameStep({data}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <CardsPane
            testID="CardNameStep"
            heading={translate(`${TEXTS}.whatBankIssuesCard`)}
            onBackButtonPress={() => moveTo(STEP.CARD_INSTRUCTIONS)}
        >
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.next')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                validate={({cardTitle}) => ({cardTitle: getCardNameError(cardTitle)})}
                onSubmit={({cardTitle}) => moveTo(STEP.CARD_DETAILS, {bankName: cardTitle.trim()})}
            >
                <InputWrapper
                    formID={FORM_ID}
                    InputComponent={TextInput}
                    inputID="cardTitle"
                    label={translate(`${TEXTS}.enterNameOfBank`)}
                    defaultValue={data.bankName}
                    shouldSaveDraft
                    autoFocus
                />
            </FormProvider>
        </CardsPane>
    );
}

/**
 * The inputs, their checks and the submitted object are all built from the same DETAILS entry, so
 * they cannot drift apart. For Mastercard, typing " 123 " gives feedDetails with distributionID
 * "123" and the bank name.
 */
export function DetailsStep({data}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const programme = programmeOf(data);
    const {help, fields} = DETAILS[programme];
    // A typed name counts only where one was asked for, so one left from an earlier path is not
    // used once a named bank is chosen. Amex without a bank has no name from either source and
    // takes the programme's own.
    const bankName = (needsBankName(data) ? data.bankName : data.selectedBank) ?? getBankName(programme);
    return (
        <CardsPane
            testID="DetailsStep"
            heading={translate(`${TEXTS}.feedDetails.${programme}.title`)}
            onBackButtonPress={() => moveTo(needsBankName(data) ? STEP.CARD_NAME : STEP.CARD_INSTRUCTIONS)}
        >
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.next')}
                enabledWhenOffline
                validate={(values) => Object.fromEntries(fields.map(([field]) => [field, getCardNameError(values[field])]))}
                onSubmit={(values) =>
                    moveTo(STEP.SELECT_STATEMENT_CLOSE_DATE, {
                        feedDetails: {...Object.fromEntries(fields.map(([field]) => [field, values[field].trim()])), bankName},
                    })
                }
            >
                <View style={styles.gap4}>
                    {fields.map(([field, label], index) => (
                        <InputWrapper
                            key={field}
                            formID={FORM_ID}
                            InputComponent={TextInput}
                            inputID={field}
                            label={translate(`${TEXTS}.feedDetails.${label}`)}
                            defaultValue={data.feedDetails?.[field]}
                            shouldSaveDraft
                            autoFocus={index === 0}
                        />
                    ))}
                    <TextLink href={help} style={styles.textLabel}>
                        {translate(`${TEXTS}.feedDetails.${programme}.helpLabel`)}
                    </TextLink>
                </View>
            </FormProvider>
        </CardsPane>
    );
}

/*
 * Fetches the fields that the provider wants for a country and currency, asks them as two
 * questions, and creates the bank account from the answers. Until fitting fields are in the store,
 * a waiting or failure screen stands in for the questions. The answers are merged from the draft
 * and the service's account. Once the command is accepted, the step moves on and its draft is
 * cleared, and a failure without a message gets a general one.
 */
import {escapeRegExp, mapValues, partition} from 'es-toolkit';
import {useEffect} from 'react';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {QuestionFlow, textOf} from '@src/components/forms/Questions';
import type {Question} from '@src/components/forms/Questions';
import {describeProviderAnswer, getProviderAnswerError, ProviderFieldsStep} from '@src/components/payments/ProviderFields';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {clearErrors, setDraftValues, setErrors} from '@src/libs/actions/interface/FormActions';
import {createCorpayBankAccount, getCorpayBankAccountFields} from '@src/libs/actions/payments/corpay';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {getBankInfoStepValues, getInputKeysForBankInfoStep} from '@src/libs/payments/foreignAccount';
import type {CorpayFormField} from '@src/types/lodex/payments/Corpay';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {FORM_ID} from './step';
import type {StepProps} from './step';
import {useAccepted} from './useAccepted';

const {BANK_INFO_STEP_ACCOUNT_HOLDER_KEY_PREFIX: HOLDER_PREFIX} = CONST.NON_USD_BANK_ACCOUNT;

/**
 * Turns a list of provider fields into one question of the flow. The checks and the summary rows
 * are built from the same list, so a field added by the provider needs no code of its own.
 */
function askProviderFields(title: string, fields: CorpayFormField[]): Question {
    return {
        fields: fields.map(({id}) => id),
        isSkipped: fields.length === 0,
        // One bad field is enough to leave the whole question unanswered. An empty list would pass
        // this check, but such a question is skipped anyway.
        isAnswered: (values) => fields.every((field) => !getProviderAnswerError(field, textOf(values, field.id))),
        getRows: (values) =>
            fields.map((field) => ({description: field.label, title: describeProviderAnswer(field, textOf(values, field.id))})),
        render: (props) => <ProviderFieldsStep {...props} formID={FORM_ID} title={title} fields={fields} />,
    };
}

/** The service gives a number back masked, and takes it so for as long as it is not changed. */
function allowMasked(field: CorpayFormField, masked: string | undefined): CorpayFormField {
    // Other fields keep their rules, and so does the account number as long as the service has
    // given none back.
    if (field.id !== 'accountNumber' || !masked) {
        return field;
    }
    // Puts the masked number in front of each rule as an alternative. With "****1234" and the rule
    // "^\d{8}$" the result is "^\*\*\*\*1234$|^\d{8}$", which accepts the untouched mask or a full
    // new number. The mask has to be escaped, since its asterisks would otherwise be read as
    // quantifiers.
    return {...field, validationRules: field.validationRules?.map((rule) => ({...rule, regEx: `^${escapeRegExp(masked)}$|${rule.regEx}`}))};
}

/** Asks what the provider wants to know of an account in this country, and opens the account there. */
export function BankInfo({
    policyID,
    policyCurrency: currency,
    country,
    account,
    draft,
    stepNames,
    stepIndex,
    onBackButtonPress,
    onSubmit,
}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [provider] = useLodex(LODEXKEYS.CORPAY_FIELDS);
    // The store holds one set of fields, which may belong to an earlier choice. Country, currency
    // and classification must all match before it is used.
    const hasFields = provider?.bankCountry === country && provider.bankCurrency === currency && provider.classification === 'Business';
    // Fetches when the fields do not fit, and again when the connection returns or the country or
    // currency changes. A failed request changes none of these values, so it is not repeated in a
    // loop; the button below is there for that.
    useEffect(() => {
        if (!hasFields && !isOffline) {
            getCorpayBankAccountFields(country, currency);
        }
    }, [hasFields, isOffline, country, currency]);

    // Worked out before the early return, because the hook below needs it and hooks must run on
    // every render.
    const inputIDs = getInputKeysForBankInfoStep(provider);
    // Moves on first and then sets each of this step's draft values to null, so that a masked or
    // full number does not linger in the draft. Clearing only after acceptance keeps the answers
    // if the command fails.
    useAccepted(account, account?.isCreateCorpayBankAccount, () => {
        onSubmit();
        // From here on the service's copy, with its masked number, is enough
        void setDraftValues(
            FORM_ID,
            mapValues(inputIDs, () => null),
        );
    });

    // The command has no error of its own, and the service need not give one
    useCommandSuccess(account?.isCreateCorpayBankAccount, !account?.isSuccess && isEmptyObject(account?.errors), () =>
        setErrors(FORM_ID, errorWithMessage('walletPage.addBankAccountFailure')),
    );

    const headerTitle = translate('bankAccount.bankInfo');
    if (!hasFields) {
        // Both flags are compared with false, so a request that has not begun or has no result yet
        // shows the spinner and not an error.
        const hasFailed = provider?.isLoading === false && provider.isSuccess === false;
        return (
            <InteractiveStepWrapper
                wrapperID="BankInfo"
                headerTitle={headerTitle}
                stepNames={stepNames}
                startStepIndex={stepIndex}
                handleBackButtonPress={onBackButtonPress}
            >
                <FullPageOfflineBlockingView>
                    <View style={[styles.flex1, styles.justifyContentCenter, styles.alignItemsCenter, styles.gap4, styles.p5]}>
                        {hasFailed ? (
                            <>
                                <FormHelpMessage isAnswer message={translate('common.genericErrorMessage')} />
                                <Button
                                    text={translate('onfidoStep.tryAgain')}
                                    onPress={() => getCorpayBankAccountFields(country, currency)}
                                />
                            </>
                        ) : (
                            <ActivityIndicator size="large" />
                        )}
                    </View>
                </FullPageOfflineBlockingView>
            </InteractiveStepWrapper>
        );
    }

    // An account in another country says nothing about this one
    const known = account?.achData?.country === country ? account : undefined;
    // The draft and the known account are both handed over. After a change of country, known is
    // undefined and only the draft counts.
    const values = getBankInfoStepValues(inputIDs, draft, known);
    // The mask comes from the same known account as the values, so a number from another country
    // is never accepted by the loosened rule.
    const fields = (provider.formFields ?? []).map((field) => allowMasked(field, known?.achData?.accountNumber));
    // Splits the fields by whether their ID contains the holder prefix. The account's own fields
    // are asked first and the holder's second, and the summary follows the same lists.
    const [ofHolder, ofAccount] = partition(fields, ({id}) => id.includes(HOLDER_PREFIX));
    return (
        <QuestionFlow
            formID={FORM_ID}
            headerTitle={headerTitle}
            stepNames={stepNames}
            stepIndex={stepIndex}
            questions={[
                askProviderFields(translate('bankInfoStep.whatAreYour'), ofAccount),
                askProviderFields(translate('addPersonalBankAccount.accountHolderInformationStepHeader'), ofHolder),
            ]}
            values={values}
            summary={{
                title: translate('bankInfoStep.letsDoubleCheck'),
                intro: translate('bankInfoStep.thisBankAccount'),
            }}
            onFinished={() => {
                // An error from an earlier try is removed first, so that it does not stay on
                // screen during the new one.
                clearErrors(FORM_ID);
                // Country and currency come last in the object and so win over answers of the same
                // name.
                void createCorpayBankAccount({...values, country, currency}, policyID);
            }}
            onBack={onBackButtonPress}
        />
    );
}

/*
 * Asks for the details of a debit card, checks them and sends them to be added. One table of
 * fields drives both the drawing and the checks, so a new field is mostly a new entry there. The
 * command's outcome comes back through the stored form record: success shows a growl and leaves
 * the page, while an error keeps it open.
 */
import {useEffect} from 'react';
import {TextInput} from '@src/components/controls/TextInput';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import type {FormValuesOf} from '@src/components/forms/Form';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import {addPaymentCard} from '@src/libs/actions/payments/PaymentMethodActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {isValidCardNumber, isValidExpirationDate} from '@src/libs/payments/cardChecks';
import {Growl} from '@src/libs/platform/Growl';
import {accountIDSelector} from '@src/libs/store/selectors/account';
import {isValidZipCode} from '@src/libs/validation/contactChecks';

const FORM = LODEXKEYS.FORMS.ADD_PAYMENT_CARD_FORM;

/**
 * The order here is the order on the screen. Each check takes the typed text, and its error key is
 * used whenever the check gives false. The constant assertion keeps the ids and labels as literal
 * types, which the lookup in the values and translate rely on.
 */
const FIELDS = [
    {id: 'nameOnCard', label: 'addDebitCardPage.nameOnCard', isValid: Boolean, error: 'common.error.fieldRequired'},
    {
        id: 'cardNumber',
        label: 'addDebitCardPage.debitCardNumber',
        isValid: isValidCardNumber,
        error: 'addDebitCardPage.error.debitCardNumber',
    },
    {
        id: 'expirationDate',
        label: 'addDebitCardPage.expiration',
        isValid: isValidExpirationDate,
        error: 'addDebitCardPage.error.expirationDate',
    },
    {
        id: 'securityCode',
        label: 'addDebitCardPage.cvv',
        // The anchors make the whole text count: '123' and '1234' pass, while '12', '12345' and
        // '12a' fail.
        isValid: (code: string) => /^\d{3,4}$/.test(code),
        error: 'addDebitCardPage.error.securityCode',
    },
    {id: 'addressZipCode', label: 'common.zipPostCode', isValid: isValidZipCode, error: 'addDebitCardPage.error.addressZipCode'},
] as const;

/**
 * The second spread overrides the first for the name. 'Ann 2' passes the Boolean check but
 * contains a digit, so it ends with invalidName. An empty name has no digit, so it keeps
 * fieldRequired. Fields that pass get undefined.
 */
const validate = (values: FormValuesOf<typeof FORM>) => ({
    ...Object.fromEntries(FIELDS.map(({id, isValid, error}) => [id, isValid(values[id]) ? undefined : error])),
    ...(/\d/.test(values.nameOnCard) && {nameOnCard: 'addDebitCardPage.error.invalidName'}),
});

/** Adds a debit card to the wallet. Nothing that is typed here is kept as a draft. */
function DebitCardPage({route}: {route: {params?: {backTo?: string}}}) {
    // Serves the header's back button as well as the end of a successful save. Without backTo it
    // passes undefined and leaves the target to Navigation.
    const goBack = () => Navigation.goBack(route.params?.backTo);
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The account ID falls back to 0 while the session has none, so the command gets a number in
    // either case.
    const [accountID = 0] = useLodex(LODEXKEYS.SESSION, {selector: accountIDSelector});
    const [form] = useLodex(FORM);
    // What was refused the last time is not said again to whoever tries anew
    useEffect(() => clearErrors(FORM), []);
    // Both the loading flag and the errors come from the form's record. The error test keeps a
    // refused card from being announced as saved.
    useCommandSuccess(form?.isLoading, !getLatestErrorMessage(form?.errors), () => {
        Growl.success(translate('addDebitCardPage.growlMessageOnSave'));
        goBack();
    });
    // The submit handler discards the promise of addPaymentCard; the page learns the result from
    // the record watched above. All inputs but the name ask for a numeric keyboard.
    return (
        <ScreenWrapper testID="DebitCardPage" includeSafeAreaPaddingBottom shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={translate('addDebitCardPage.addADebitCard')} onBackButtonPress={goBack} />
            <FormProvider
                formID={FORM}
                submitButtonText={translate('common.save')}
                validate={validate}
                onSubmit={(card) => void addPaymentCard(accountID, card)}
                style={[styles.ph5, styles.gap4]}
            >
                {FIELDS.map(({id, label}) => (
                    <InputWrapper
                        key={id}
                        formID={FORM}
                        InputComponent={TextInput}
                        inputID={id}
                        label={translate(label)}
                        placeholder={id === 'expirationDate' ? translate('addDebitCardPage.expirationDate') : undefined}
                        inputMode={id === 'nameOnCard' ? 'text' : 'numeric'}
                        spellCheck={false}
                    />
                ))}
            </FormProvider>
        </ScreenWrapper>
    );
}

export default withAccountGuard(DebitCardPage);

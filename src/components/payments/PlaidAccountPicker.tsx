/*
 * Leads the user from a login at a bank to a choice among the accounts found there. What is drawn
 * follows from the store: as soon as plaidData holds accounts they appear as radio buttons, and
 * before that an error, a spinner or the login itself takes the place. With a connection, an
 * effect asks for a link token; PlaidLink uses it and hands its public token to
 * openPlaidBankAccountSelector. The chosen account is not kept here: it comes in as value and goes
 * out through onInputChange and onSelect.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {RadioButtons} from '@src/components/forms/RadioButtons';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {handlePlaidError, openPlaidBankAccountSelector, openPlaidBankLogin, setPlaidEvent} from '@src/libs/actions/payments/PlaidActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {getBankLinkOAuthRedirectURL} from '@src/libs/payments/bankLink';
import {BankPicture} from './BankPicture';
import {BankLoginSpinner, PlaidLink} from './PlaidLink';

interface PlaidAccountPickerProps {
    /** Stands above the accounts. */
    text: string;
    /**
     * Goes unchanged into the requests for a login and for the accounts, and counts as false when
     * left out.
     */
    allowDebit?: boolean;
    /** Of the business account that is being set up. */
    bankAccountID?: number;
    /**
     * Also gets an empty text, when a choice that is no longer on offer is dropped.
     */
    onSelect?: (plaidAccountID: string) => void;
    /** The user has left the login without an account. */
    onExitPlaid: () => void;

    // Given by the form
    value?: string;
    errorText?: string;
    onInputChange?: (plaidAccountID: string) => void;
}

/** An input that leads through the login at a bank and then offers the accounts found there. */
export function PlaidAccountPicker({
    text,
    allowDebit = false,
    bankAccountID,
    onSelect,
    onExitPlaid,
    value,
    errorText,
    onInputChange,
}: PlaidAccountPickerProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [plaidData] = useLodex(LODEXKEYS.PLAID_DATA);
    const [token] = useLodex(LODEXKEYS.PLAID_LINK_TOKEN);
    const [isDisabled] = useLodex(LODEXKEYS.IS_PLAID_DISABLED);
    const [hasLinkFailed, setHasLinkFailed] = useState(false);
    // The defaults cover a store without Plaid data, so the code below can read the length of the
    // list without a check.
    const {bankAccounts = [], bankName = '', isLoading, errors} = plaidData ?? {};

    // Both listeners are optional, so the picker works inside a form and on its own. An empty text
    // clears the choice.
    const choose = (plaidAccountID: string) => {
        onInputChange?.(plaidAccountID);
        onSelect?.(plaidAccountID);
    };
    // An effect event reads the latest store values without making them triggers of the effect
    // below. A request goes out when the token is missing or Plaid is disabled, but not while one
    // is loading or once accounts are known.
    const askForToken = useEffectEvent(() => {
        if ((!token || isDisabled) && !isLoading && bankAccounts.length === 0) {
            openPlaidBankLogin(allowDebit, bankAccountID);
        }
    });
    // Runs on mount, when the connection comes or goes, and when the token changes. A request that
    // ends in an error changes neither, so it is not repeated in a loop; the button further down
    // starts the next attempt.
    useEffect(() => {
        if (!isOffline) {
            askForToken();
        }
    }, [isOffline, token]);

    // A draft outlives the login, and may name an account of an earlier one.
    const isChoiceStale = !!value && bankAccounts.length > 0 && !bankAccounts.some(({plaidAccountID}) => plaidAccountID === value);
    // Goes through choose, so that the form and the parent both forget the account.
    const dropChoice = useEffectEvent(() => choose(''));
    // With value 'a1' and the accounts 'b1' and 'b2' the choice is stale and gets cleared. The
    // empty value then makes isChoiceStale false, which ends the matter.
    useEffect(() => {
        if (isChoiceStale) {
            dropChoice();
        }
    }, [isChoiceStale]);

    // Comes before errors and the offline view, so known accounts can still be chosen without a
    // connection.
    if (bankAccounts.length > 0) {
        // The name 'Checking' and the mask '1234' give 'Checking · ', the translated words and
        // '1234'. Without a name the filter drops the first part, and the separator with it.
        const items = bankAccounts.map(({plaidAccountID, addressName, mask = ''}) => ({
            value: plaidAccountID,
            label: [addressName, `${translate('paymentMethodList.accountLastFour')} ${mask}`].filter(Boolean).join(' · '),
        }));
        return (
            <View>
                <StepHeading>{translate('walletPage.chooseYourBankAccount')}</StepHeading>
                <Text style={styles.textSupporting}>{text}</Text>
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.mt6, styles.mb3]}>
                    <BankPicture bankName={bankName} />
                    <Text style={styles.textStrong}>{bankName}</Text>
                </View>
                <RadioButtons
                    items={items}
                    value={value}
                    errorText={errorText}
                    accessibilityLabel={translate('bankAccount.chooseAnAccount')}
                    onPress={choose}
                />
            </View>
        );
    }

    // A failure of the login in this component goes before errors from the store.
    const failure = hasLinkFailed ? translate('common.genericErrorMessage') : getLatestErrorMessage(errors);
    // A disabled Plaid outranks both kinds of failure, but not while a request is loading, since
    // its outcome may change that state.
    const error = isDisabled && !isLoading ? translate('bankAccount.error.tooManyAttempts') : failure;
    // The flag must fall first, or the old message would keep covering the new attempt. Unlike
    // askForToken this sends the request even if a token is there.
    const tryAgain = () => {
        setHasLinkFailed(false);
        openPlaidBankLogin(allowDebit, bankAccountID);
    };
    // The three blocks exclude one another: an error hides spinner and login, and the login needs
    // a token and a finished request.
    return (
        <FullPageOfflineBlockingView>
            {!!error && (
                <View style={styles.flexGrow1}>
                    <StepHeading>{translate('bankAccount.connectOnlineWithPlaid')}</StepHeading>
                    <FormHelpMessage isAnswer message={error} />
                    <View style={[styles.flexGrow1, styles.justifyContentEnd, styles.mt5]}>
                        <Button
                            success
                            large
                            text={translate(isDisabled ? 'common.goBack' : 'onfidoStep.tryAgain')}
                            onPress={isDisabled ? () => onExitPlaid() : tryAgain}
                        />
                    </View>
                </View>
            )}
            {!error && (!token || isLoading) && <BankLoginSpinner />}
            {!error && !!token && !isLoading && (
                <PlaidLink
                    token={token}
                    receivedRedirectURI={getBankLinkOAuthRedirectURL()}
                    onSuccess={({publicToken, metadata}) =>
                        openPlaidBankAccountSelector(publicToken, metadata.institution.name, allowDebit, bankAccountID)
                    }
                    onError={(cause) => {
                        // The error that follows from this flag unmounts PlaidLink, so a later
                        // attempt mounts a fresh one that loads its banks anew.
                        setHasLinkFailed(true);
                        handlePlaidError(bankAccountID, cause);
                    }}
                    onExit={onExitPlaid}
                    onEvent={(event) => void setPlaidEvent(event)}
                />
            )}
        </FullPageOfflineBlockingView>
    );
}

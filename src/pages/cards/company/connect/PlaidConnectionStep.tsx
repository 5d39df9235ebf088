/*
 * Runs the Plaid login for a company card feed. On mount it asks for a link token, shows a spinner
 * until the store has one, and then shows the Plaid widget. A successful login writes the public
 * token and the institution to the stored record of feed adding and calls the parent, after which
 * BankConnection can import from that record. Errors of the widget and stored Plaid errors both
 * lead to the failure view, whose retry asks for a token again.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {View} from '@src/components/controls/View';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {BankLoginSpinner, PlaidLink} from '@src/components/payments/PlaidLink';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useDefaultBankCountry} from '@src/hooks/cards/useFeed';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setAddNewCompanyCardStepAndData} from '@src/libs/actions/cards/companyCardFeeds';
import {holdPlaidLogin, openPlaidCompanyCardLogin, setPlaidEvent} from '@src/libs/actions/payments/PlaidActions';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {getDomainNameForPolicy} from '@src/libs/cards/CardUtils';
import {CardsPane} from '../CardsPane';
import type {ConnectionProps} from './BankConnection';
import {ConnectionFailure} from './ConnectionFailure';

const EXIT_TEXTS = 'workspace.companyCards.addNewCard.exitModal';

/**
 * The feed is optional here because it only goes along with the token request. The feed type that
 * gets stored comes from the institution chosen in the login.
 */
type PlaidConnectionStepProps = Omit<ConnectionProps, 'feed'> & {feed?: string; onLoggedIn: () => void};

function Login({policyID, feed, onBack, onLoggedIn}: PlaidConnectionStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const [flow] = useLodex(LODEXKEYS.ADD_NEW_COMPANY_CARD);
    const [token] = useLodex(LODEXKEYS.PLAID_LINK_TOKEN);
    const [plaidData] = useLodex(LODEXKEYS.PLAID_DATA);
    const defaultCountry = useDefaultBankCountry(policyID);
    const [hasFailed, setHasFailed] = useState(false);
    // A country already chosen in the flow goes before the workspace's default.
    const askForToken = () =>
        openPlaidCompanyCardLogin(flow?.data?.selectedCountry ?? defaultCountry, getDomainNameForPolicy(policyID), feed);
    const begin = useEffectEvent(askForToken);
    // The effect event keeps this to the mount, even if the country becomes known or changes
    // later. What holdPlaidLogin returns is run as the cleanup.
    useEffect(() => {
        begin();
        return holdPlaidLogin();
    }, []);

    // Closing the widget does not leave at once. The user is first offered help: accepting opens
    // the chat without calling onBack, and declining goes back.
    const leave = async () => {
        const wantsHelp = await ask({
            title: translate(`${EXIT_TEXTS}.title`),
            prompt: translate(`${EXIT_TEXTS}.prompt`),
            confirmText: translate(`${EXIT_TEXTS}.confirmText`),
            cancelText: translate(`${EXIT_TEXTS}.cancelText`),
        });
        if (wantsHelp) {
            navigateToValetorChat(true);
        } else {
            onBack();
        }
    };
    // Errors are tested before the token, since a token can still be in the store when the widget
    // fails.
    if (hasFailed || getLatestErrorMessage(plaidData?.errors)) {
        return (
            <ConnectionFailure
                onRetry={() => {
                    // The flag has to be lowered here, or the failure view would stay even after a
                    // new token came.
                    setHasFailed(false);
                    askForToken();
                }}
            />
        );
    }
    if (!token) {
        return <BankLoginSpinner />;
    }
    return (
        <View style={[styles.flexGrow1, styles.ph5]}>
            <PlaidLink
                token={token}
                onEvent={(event) => void setPlaidEvent(event)}
                onError={() => setHasFailed(true)}
                onExit={() => void leave()}
                onSuccess={({publicToken, metadata: {institution}}) => {
                    // For an institution with the ID "ins_3" this gives the Plaid setup type, a
                    // dot and "ins_3".
                    const feedType = `${CONST.BANK_ACCOUNT.SETUP_TYPE.PLAID}.${institution.institutionID}`;
                    setAddNewCompanyCardStepAndData({data: {publicToken, feedType, bankName: institution.name}});
                    // Comes after the write, because BankConnection shows a failure for a Plaid
                    // feed when the record has no public token.
                    onLoggedIn();
                }}
            />
        </View>
    );
}

/** The login at a bank through the bank-data service. What it gives is kept in the record of the adding of a feed. */
export function PlaidConnectionStep(props: PlaidConnectionStepProps) {
    return (
        <CardsPane testID="PlaidConnectionStep" title={props.title} onBackButtonPress={props.onBack} shouldUseScrollView>
            <FullPageOfflineBlockingView>
                <Login {...props} />
            </FullPageOfflineBlockingView>
        </CardsPane>
    );
}

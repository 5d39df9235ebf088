/*
 * Renews a feed's connection to its bank and tells the parent when that is done. A Plaid feed
 * sends the public token of an earlier login for import, while other feeds sign in at the bank in
 * a separate window. Neither way reports success by itself: the outer component watches the
 * expiration of the feed's sign-in and calls the parent once it is later than the one first seen.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {TextLink} from '@src/components/controls/TextLink';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {BankLoginSpinner} from '@src/components/payments/PlaidLink';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useFeed} from '@src/hooks/cards/useFeed';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {importPlaidAccounts} from '@src/libs/actions/payments/PlaidActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {getBankName, getDomainNameForPolicy, getPlaidInstitutionId} from '@src/libs/cards/CardUtils';
import {CardsPane} from '../CardsPane';
import {closeBankWindow, openBankWindow} from './bankWindow';
import {ConnectionFailure} from './ConnectionFailure';

export interface ConnectionProps {
    policyID: string;
    /** The feed that is renewed, or that will be. */
    feed: string;
    title?: string;
    /**
     * Also serves as the retry of a failed import, since that needs a new login.
     */
    onBack: () => void;
}

function SignInAtBank({policyID, feed}: ConnectionProps) {
    const {translate, fullStop} = useLocalize();
    const [hasFailed, setHasFailed] = useState(false);
    const [tries, setTries] = useState(0);
    // Raising tries is what runs this again for the same feed. The promise rejects when the
    // service gives no token, for one, and then the failure view takes over.
    useEffect(() => {
        openBankWindow(policyID, feed).catch(() => setHasFailed(true));
    }, [policyID, feed, tries]);
    // Closing is an effect of its own without dependencies. As the cleanup of the effect above, it
    // would shut the window at each retry and not just when this view goes away.
    useEffect(() => closeBankWindow, []);
    const openAgain = () => {
        setHasFailed(false);
        setTries(tries + 1);
    };
    if (hasFailed) {
        return <ConnectionFailure onRetry={openAgain} />;
    }
    return (
        <EmptyStateComponent
            headerMedia="CreditCardsNew"
            title={translate('workspace.moreFeatures.companyCards.pendingBankTitle')}
            subtitle={
                <>
                    {translate('workspace.moreFeatures.companyCards.pendingBankDescription', {bankName: getBankName(feed)})}
                    <TextLink onPress={openAgain}>{translate('workspace.moreFeatures.companyCards.pendingBankLink')}</TextLink>
                    {fullStop}
                </>
            }
        />
    );
}

function ImportAccounts({policyID, feed, onBack}: ConnectionProps) {
    const [{data = {}, errors} = {}] = useLodex(LODEXKEYS.ADD_NEW_COMPANY_CARD);
    const {publicToken, bankName = '', selectedCountry, statementPeriodEnd, statementPeriodEndDay} = data;
    // An effect event reads the latest bank and statement values without making them dependencies,
    // so a change in them does not send the same token again.
    const send = useEffectEvent((token: string) =>
        importPlaidAccounts(
            token,
            feed,
            bankName,
            selectedCountry ?? '',
            getDomainNameForPolicy(policyID),
            '',
            statementPeriodEnd ?? undefined,
            statementPeriodEndDay ?? undefined,
        ),
    );
    useEffect(() => {
        if (publicToken) {
            send(publicToken);
        }
    }, [publicToken]);
    // Without a token there is nothing to import, so the failure shows at once, and its retry
    // leads back to the login.
    return publicToken && !getLatestErrorMessage(errors) ? <BankLoginSpinner /> : <ConnectionFailure onRetry={onBack} />;
}

/** Waits until the bank lets the feed in, which the service shows by a new end of the sign-in. */
export function BankConnection({onConnected, ...props}: ConnectionProps & {onConnected: () => void}) {
    const {policyID, feed, title, onBack} = props;
    const {signIn, isReading} = useFeed(policyID, feed);
    const end = signIn?.expiration ?? 0;
    const [formerEnd, setFormerEnd] = useState<number>();
    // The first end is recorded once, and only after reading is over. Taken earlier it could be 0,
    // and the existing sign-in would then pass for a new one.
    if (formerEnd === undefined && !isReading) {
        setFormerEnd(end);
    }
    // With a former end of 1000, an end of 1000 still waits and one of 2000 counts as connected. A
    // feed without a sign-in starts from 0, so a first positive end is enough.
    const isConnected = formerEnd !== undefined && end > formerEnd;
    const finish = useEffectEvent(onConnected);
    useEffect(() => {
        if (isConnected) {
            finish();
        }
    }, [isConnected]);
    return (
        <CardsPane testID="BankConnection" title={title} isLoading={isReading || isConnected} onBackButtonPress={onBack}>
            <FullPageOfflineBlockingView>
                {getPlaidInstitutionId(feed) ? <ImportAccounts {...props} /> : <SignInAtBank {...props} />}
            </FullPageOfflineBlockingView>
        </CardsPane>
    );
}

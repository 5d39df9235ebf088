/*
 * Takes a feed through a renewed sign-in and then returns to the company cards. A Plaid feed
 * passes two stages, first the login and then the import in BankConnection, while other feeds
 * start at the second. The page's own state tells whether the login is done.
 */
import {useEffect, useState} from 'react';
import ROUTES from '@src/constants/ROUTES';
import {useFeed} from '@src/hooks/cards/useFeed';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearAddNewCardFlow} from '@src/libs/actions/cards/companyCardFeeds';
import {getPlaidInstitutionId} from '@src/libs/cards/CardUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {withOwnerOnly} from '../../withOwnerOnly';
import {CardsPane} from '../CardsPane';
import {BankConnection} from './BankConnection';
import {PlaidConnectionStep} from './PlaidConnectionStep';

/** Repeats the sign-in at the bank of a feed whose connection is broken. */
function ReconnectFeedPage() {
    const {policyID, params} = useWorkspace();
    const {feed, name, signIn, isReading} = useFeed(policyID, params.feed);
    const [isLoggedIn, setIsLoggedIn] = useState(false);
    // The Plaid login leaves its public token in the record of feed adding, so that record is
    // cleared on unmount and not left for a later flow.
    useEffect(() => clearAddNewCardFlow, []);
    const leave = () => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID));
    const step = {policyID, feed, title: name};
    // A feed without a sign-in has nothing to renew, but that is certain only when reading has
    // ended, so the pane loads until then and blocks after.
    if (!signIn) {
        return <CardsPane testID="ReconnectFeedPage" isLoading shouldBeBlocked={!isReading} />;
    }
    if (getPlaidInstitutionId(feed) && !isLoggedIn) {
        return <PlaidConnectionStep {...step} onBack={leave} onLoggedIn={() => setIsLoggedIn(true)} />;
    }
    // After a login, back shows the login again. This also gives a failed import its retry, with a
    // fresh token.
    return <BankConnection {...step} onBack={isLoggedIn ? () => setIsLoggedIn(false) : leave} onConnected={leave} />;
}

export default withOwnerOnly(ReconnectFeedPage);

/*
 * Plays the login at a bank: it lists trial banks for a token, lets the user choose one and gives
 * back a public token with the bank's ID and name. A spinner stands in until the list is there,
 * then TrialPanel calls logIn, fail or leave. Each of these three reports its event through tell
 * before it calls the parent's matching callback.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {View} from '@src/components/controls/View';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {listTrialBanks, logInAtTrialBank} from '@src/libs/actions/payments/trialProviders';
import Log from '@src/libs/diagnostics/Log';
import type {Institution} from '@src/types/lodex/payments/BankAccount';
import {TrialPanel} from './TrialPanel';

const {EVENT} = CONST.PLAID;

export interface PlaidMetadata {
    institution: Institution;
}

interface PlaidLinkProps {
    token: string;
    /** The address at which a bank's own sign-in page has sent the user back. */
    receivedRedirectURI?: string;
    onSuccess?: (login: {publicToken: string; metadata: PlaidMetadata}) => void;
    onError?: (error: unknown) => void;
    /** The user has left without logging in. */
    onExit?: () => void;
    /**
     * The one callback that must be given; the others may be left out.
     */
    onEvent: (event: string, metadata: Partial<PlaidMetadata>) => void;
}

export function BankLoginSpinner() {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexGrow1, styles.alignItemsCenter, styles.justifyContentCenter]}>
            <ActivityIndicator size="large" />
        </View>
    );
}

/** The login at a bank. No provider can be reached, so the service plays it as a trial. */
export function PlaidLink({token, receivedRedirectURI, onSuccess, onError, onExit, onEvent}: PlaidLinkProps) {
    const {translate} = useLocalize();
    const [banks, setBanks] = useState<Institution[]>();

    // Log and listener get the same event, with empty metadata where no bank is concerned.
    const tell = (event: string, metadata: Partial<PlaidMetadata> = {}) => {
        Log.info('[PlaidLink] Event: ', false, {event, metadata});
        onEvent(event, metadata);
    };
    // The log gets the error as text, since its type is unknown, while the parent gets the
    // original value.
    const fail = (error: unknown) => {
        Log.info('[PlaidLink] Error: ', false, {error: String(error)});
        tell(EVENT.ERROR);
        onError?.(error);
    };
    // As effect events, open and failToOpen see the parent's latest callbacks. A parent that
    // passes new functions on each render therefore doesn't restart the request.
    const open = useEffectEvent((found: Institution[]) => {
        setBanks(found);
        tell(EVENT.OPEN);
    });
    const failToOpen = useEffectEvent(fail);
    useEffect(() => {
        // Belongs to one run of the effect. After an unmount or a change of token the cleanup
        // lowers it, and a late answer to the old request is dropped.
        let isWanted = true;
        listTrialBanks(token, receivedRedirectURI).then(
            (found) => isWanted && open(found),
            (error: unknown) => isWanted && failToOpen(error),
        );
        return () => {
            isWanted = false;
        };
    }, [token, receivedRedirectURI]);

    // A failed listing leaves banks unset too, so the spinner stays until the parent reacts to
    // onError.
    if (!banks) {
        return <BankLoginSpinner />;
    }
    // If the login rejects, neither the handoff event nor onSuccess follows, and the rejection
    // passes to the caller of onConfirm.
    const logIn = async (institutionID: string) => {
        const publicToken = await logInAtTrialBank(token, institutionID);
        // The name comes from the loaded list; an ID that isn't in it gives an empty name.
        const metadata = {institution: {institutionID, name: banks.find((bank) => bank.institutionID === institutionID)?.name ?? ''}};
        tell(EVENT.HANDOFF, metadata);
        onSuccess?.({publicToken, metadata});
    };
    const leave = () => {
        Log.info('[PlaidLink] Exit: ', false, {exitError: null, metadata: {}});
        tell(EVENT.EXIT);
        onExit?.();
    };
    return (
        <TrialPanel
            title={translate('trialProviders.bankLogin.title')}
            notice={translate('trialProviders.bankLogin.notice')}
            question={translate('trialProviders.bankLogin.chooseBank')}
            choices={banks.map(({institutionID, name}) => ({value: institutionID, label: name}))}
            buttonText={translate('trialProviders.bankLogin.logIn')}
            onConfirm={logIn}
            onError={fail}
            onLeave={leave}
        />
    );
}

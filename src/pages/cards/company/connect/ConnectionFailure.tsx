/*
 * Tells the user that the bank connection failed and offers two ways on: a retry, which the caller
 * defines, and a link to a different card for the workspace.
 */
import {TextLink} from '@src/components/controls/TextLink';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {openTallivoCard} from '../openTallivoCard';

const TEXTS = 'workspace.moreFeatures.companyCards';

/**
 * What a retry does depends on the caller: it opens the bank window again, asks for a new Plaid
 * link token, or leads back to the login.
 */
export function ConnectionFailure({onRetry}: {onRetry: () => void}) {
    const {translate, wordSpace} = useLocalize();
    const {policyID} = useWorkspace();
    return (
        <EmptyStateComponent
            headerMedia="CreditCardEyes"
            title={translate(`${TEXTS}.bankConnectionError`)}
            subtitle={
                <>
                    {translate(`${TEXTS}.bankConnectionDescription`)}
                    {wordSpace}
                    <TextLink onPress={() => openTallivoCard(policyID)}>{translate(`${TEXTS}.connectWithTallivoCard`)}</TextLink>
                </>
            }
            buttons={[{success: true, text: translate('listBoundary.tryAgain'), onPress: onRetry}]}
        />
    );
}

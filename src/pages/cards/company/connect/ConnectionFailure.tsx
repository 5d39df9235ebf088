import {TextLink} from '@src/components/controls/TextLink';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {getWordSpace} from '@src/libs/formats/Localize';
import {openTallivoCard} from '../openTallivoCard';

const TEXTS = 'workspace.moreFeatures.companyCards';

export function ConnectionFailure({onRetry}: {onRetry: () => void}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID} = useWorkspace();
    return (
        <EmptyStateComponent
            headerMedia="CreditCardEyes"
            title={translate(`${TEXTS}.bankConnectionError`)}
            subtitle={
                <>
                    {translate(`${TEXTS}.bankConnectionDescription`)}
                    {consult(getWordSpace)}
                    <TextLink onPress={() => openTallivoCard(policyID)}>{translate(`${TEXTS}.connectWithTallivoCard`)}</TextLink>
                </>
            }
            buttons={[{success: true, text: translate('listBoundary.tryAgain'), onPress: onRetry}]}
        />
    );
}

/*
 * Edits the display name of the opened feed in a one-field pane. The feed hook supplies the
 * current name and the identifiers that the save action needs.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import ROUTES from '@src/constants/ROUTES';
import {useOpenedFeed} from '@src/hooks/cards/useFeed';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {setWorkspaceCompanyCardFeedName} from '@src/libs/actions/cards/companyCardFeeds';
import {CARDS_ACCESS} from '../CardsPane';
import {getCardNameError} from '@src/libs/cards/getCardNameError';

const TEXTS = 'workspace.moreFeatures.companyCards';

export default function WorkspaceCompanyCardFeedNamePage() {
    const {translate} = useLocalize();
    const {policyID} = useWorkspace();
    const {feed, entry, fundID, name, isReading} = useOpenedFeed(policyID);
    // The pane is blocked only once reading has ended without an entry, so a slow load is not
    // mistaken for a missing feed. An empty text gets its own required message and other texts go
    // through the shared card name check. Saving an unchanged name sends nothing.
    return (
        <TextPane
            {...CARDS_ACCESS}
            testID="WorkspaceCompanyCardFeedNamePage"
            title={translate(`${TEXTS}.cardFeedName`)}
            description={translate(`${TEXTS}.cardFeedNameDescription`)}
            backButtonRoute={ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS.getRoute(policyID)}
            isLoading={isReading}
            shouldBeBlocked={!entry && !isReading}
            value={name}
            getError={(text) => (text ? getCardNameError(text) : translate(`${TEXTS}.error.feedNameRequired`))}
            onSave={(text) => text !== name && setWorkspaceCompanyCardFeedName(policyID, fundID, feed, text)}
        />
    );
}

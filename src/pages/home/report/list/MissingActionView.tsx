/*
 * Fills the chat's place with a "not found" message and a link that empties the reportActionID
 * parameter, so that the same chat opens without looking for the linked message.
 */
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';

/** Stands in a chat's place when a link names a message that is not there. */
export function MissingActionView() {
    const {translate} = useLocalize();
    // The illustrations come back under the names asked for, so this name and the property read
    // below must change together.
    const illustrations = useMemoizedLazyIllustrations(['NotFound']);
    return (
        <BlockingMessageView
            icon={illustrations.NotFound}
            iconWidth={variables.modalTopIconWidth}
            iconHeight={variables.modalTopIconHeight}
            title={translate('notFound.notHere')}
            subtitle={translate('notFound.commentYouLookingForCannotBeFound')}
            linkTranslationKey="notFound.goToChatInstead"
            onLinkPress={() => Navigation.setParams({reportActionID: ''})}
        />
    );
}

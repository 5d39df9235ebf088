/*
 * Shows a picture, two texts and a link to start a new chat. Focus mode changes only the texts;
 * the link leads to the same route either way, and its navigation is wrapped in
 * runIfActionAllowed.
 */
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';

/** Stands in for the list while it has nothing to show. */
export function EmptyInbox({isInFocusMode}: {isInFocusMode: boolean}) {
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(['simple-illustration__chatbubbles']);
    // This becomes the middle of both translation keys: in focus mode the title is read from
    // sidebarScreen.emptyInboxInFocus.title. Each of the two names therefore needs a title and a
    // subtitle.
    const texts = isInFocusMode ? 'emptyInboxInFocus' : 'emptyInbox';
    return (
        <BlockingMessageView
            icon={illustrations['simple-illustration__chatbubbles']}
            iconWidth={variables.modalTopIconWidth}
            iconHeight={variables.modalTopIconHeight}
            title={translate(`sidebarScreen.${texts}.title`)}
            subtitle={translate(`sidebarScreen.${texts}.subtitle`)}
            linkTranslationKey="sidebarScreen.fabNewChat"
            onLinkPress={runIfActionAllowed(() => Navigation.navigate(ROUTES.NEW))}
        />
    );
}

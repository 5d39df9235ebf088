/*
 * Shows a full message with a link that loads the account again.
 */
import {icons} from '@src/assets/icons';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useLocalize} from '@src/hooks/useLocalize';
import {openApp} from '@src/libs/actions/platform/App';

/** Stands in for the list when the service has refused to load the account. */
export function UnloadedInbox() {
    const theme = useTheme();
    const {translate} = useLocalize();
    // The press starts openApp and doesn't wait for it. SidebarLinks shows this view only while
    // the state is 'refused' and no chat is listed, so a change of either takes it away.
    return (
        <BlockingMessageView
            icon={icons.exclamation}
            iconColor={theme.icon}
            title={translate('openAppFailureModal.title')}
            subtitle={`${translate('openAppFailureModal.subtitle')} ${CONST.EMAIL.VALETOR}`}
            linkTranslationKey="openAppFailureModal.refreshAndTryAgain"
            onLinkPress={() => void openApp()}
        />
    );
}

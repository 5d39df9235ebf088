/*
 * Builds the join link of a workspace and shows it as a QR code and as a line of text that can be
 * copied. Both use the same string, so scanning and copying lead to the same place. The link
 * carries the policy ID and the email address of the person sharing it.
 */
import {ScrollView} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';
import {ModalPane} from '@src/components/layers/ModalPane';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {QRShare} from '@src/components/media/QRShare';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {environmentURL} from '@src/libs/platform/Environment';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

interface ShareWorkspaceProps {
    policy: Policy;
    /**
     * The parent owns this state; the pane only reports through onClose that it wants to close.
     */
    isVisible: boolean;
    onClose: () => void;
}

/** The link with which people join a workspace, or ask to. */
export function ShareWorkspace({policy, isVisible, onClose}: ShareWorkspaceProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The default keeps the route's argument a string while the viewer's details have no email.
    const {email = ''} = useCurrentUserPersonalDetails();
    // Resolving the route against the environment's address makes the link absolute, which it must
    // be to work outside the app. The constructor throws if that base isn't an absolute URL.
    const url = new URL(ROUTES.WORKSPACE_JOIN_USER.getRoute(policy.id, email), environmentURL).href;
    return (
        <ModalPane testID="ShareWorkspace" title={translate('common.share')} isVisible={isVisible} onClose={onClose}>
            <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                <View style={[styles.ph5, styles.pb3]}>
                    <QRShare url={url} title={policy.name} />
                </View>
                <MenuItemWithTopDescription copyable interactive={false} title={url} description={translate('common.link')} />
            </ScrollView>
        </ModalPane>
    );
}

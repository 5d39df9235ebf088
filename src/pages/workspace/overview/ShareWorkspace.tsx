import {MenuItemWithTopDescription} from '@src/components/MenuItemWithTopDescription';
import {ModalPane} from '@src/components/ModalPane';
import {QRShare} from '@src/components/QRShare';
import {ScrollView} from '@src/components/ScrollView';
import {View} from '@src/components/View';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {environmentURL} from '@src/libs/Environment';
import type {Policy} from '@src/types/lodex/Policy';

interface ShareWorkspaceProps {
    policy: Policy;
    isVisible: boolean;
    onClose: () => void;
}

/** The address of a workspace, to be read or scanned by its members. */
export function ShareWorkspace({policy, isVisible, onClose}: ShareWorkspaceProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const url = new URL(ROUTES.WORKSPACE_OVERVIEW.getRoute(policy.id), environmentURL).href;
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

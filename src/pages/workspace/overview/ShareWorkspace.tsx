import {HeaderWithBackButton} from '@src/components/HeaderWithBackButton';
import {MenuItemWithTopDescription} from '@src/components/MenuItemWithTopDescription';
import {Modal} from '@src/components/Modal';
import {QRShare} from '@src/components/QRShare';
import {ScreenWrapper} from '@src/components/ScreenWrapper';
import {ScrollView} from '@src/components/ScrollView';
import {View} from '@src/components/View';
import CONST from '@src/constants/CONST';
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
        <Modal
            type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED}
            isVisible={isVisible}
            accessibilityLabel={translate('common.share')}
            enableEdgeToEdgeBottomSafeAreaPadding
            onClose={onClose}
        >
            <ScreenWrapper includePaddingTop={false} enableEdgeToEdgeBottomSafeAreaPadding testID="ShareWorkspace">
                <HeaderWithBackButton title={translate('common.share')} onBackButtonPress={onClose} />
                <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                    <View style={[styles.ph5, styles.pb3]}>
                        <QRShare url={url} title={policy.name} />
                    </View>
                    <MenuItemWithTopDescription copyable interactive={false} title={url} description={translate('common.link')} />
                </ScrollView>
            </ScreenWrapper>
        </Modal>
    );
}

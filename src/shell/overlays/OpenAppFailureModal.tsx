import {useLodex} from '@lodex';
import {Button} from '@src/components/Button';
import {Header} from '@src/components/Header';
import {Modal} from '@src/components/Modal';
import {Text} from '@src/components/Text';
import {TextLink} from '@src/components/TextLink';
import {View} from '@src/components/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {openApp, setIsOpenAppFailureModalOpen} from '@src/libs/actions/App';

const {BOTTOM_DOCKED, CONFIRM} = CONST.MODAL.MODAL_TYPE;

/** Says that the account could not be loaded, and offers to try again. */
export function OpenAppFailureModal() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [isVisible = false] = useLodex(LODEXKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN);
    const close = () => setIsOpenAppFailureModalOpen(false);
    const title = translate('openAppFailureModal.title');
    return (
        <Modal isVisible={isVisible} type={isSmallScreenWidth ? BOTTOM_DOCKED : CONFIRM} onClose={close} accessibilityLabel={title}>
            <View style={[styles.p5, styles.gap3]}>
                <Header title={title} />
                <Text>
                    {translate('openAppFailureModal.subtitle')}{' '}
                    <TextLink href={`mailto:${CONST.EMAIL.VALETOR}`}>{CONST.EMAIL.VALETOR}</TextLink>
                </Text>
                <Button
                    success
                    large
                    text={translate('openAppFailureModal.refreshAndTryAgain')}
                    onPress={() => {
                        close();
                        void openApp();
                    }}
                />
                <Button large text={translate('common.close')} onPress={close} />
            </View>
        </Modal>
    );
}

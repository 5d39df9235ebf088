/*
 * Draws the confirm button that ends a flow by dismissing its whole modal; Enter presses it too.
 */
import {Button} from '@src/components/controls/Button';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';

export function CloseFlowButton() {
    const {translate} = useLocalize();
    return <Button success large pressOnEnter text={translate('common.buttonConfirm')} onPress={() => Navigation.dismissModal()} />;
}

/*
 * Tells the user that the client must be updated and offers a single button for it. The choice
 * between the desktop updater and a page reload is made on the press, by whether a desktop bridge
 * exists. There is no way back to the tree from here, because drawing it again with the same
 * version would end in the same refusal.
 */
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateApp} from '@src/libs/actions/platform/App/update';
import {getDesktopBridge} from '@src/libs/platform/desktop/desktopBridge';
import {MessagePage} from '@src/components/screen/MessagePage';

/** Shown when the service no longer understands this version. */
export function UpdateRequiredPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // In a browser the newest version comes with the page.
    const update = () => (getDesktopBridge() ? updateApp() : window.location.reload());
    return (
        <MessagePage
            illustration="Stopwatch"
            title={translate('updateRequiredView.updateRequired')}
            buttons={<Button success text={translate('baseUpdateAppModal.updateApp')} onPress={update} />}
        >
            <Text style={[styles.textSupporting, styles.textAlignCenter]}>{translate('updateRequiredView.toGetLatestChanges')}</Text>
        </MessagePage>
    );
}

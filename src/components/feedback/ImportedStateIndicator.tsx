import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Log from '@src/libs/diagnostics/Log';
import {Button} from '@src/components/controls/Button';

/** Loaded when it is needed: nearly nobody ever looks at imported records, and every screen holds this strip. */
async function leaveImportedState() {
    const {clearLodexAndResetApp} = await import('@src/libs/actions/platform/App/reset');
    await clearLodexAndResetApp(true);
}

/** Says that the records on screen are somebody else's, and leads back to the own ones. */
export function ImportedStateIndicator() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isUsingImportedState = false] = useLodex(LODEXKEYS.IS_USING_IMPORTED_STATE);
    if (!isUsingImportedState) {
        return null;
    }
    return (
        <Button
            danger
            small
            text={translate('initialSettingsPage.troubleshoot.usingImportedState')}
            textStyles={styles.fontWeightNormal}
            style={[styles.w100, {borderRadius: 0}]}
            onPress={() => {
                leaveImportedState().catch((error: unknown) =>
                    Log.alert('[ImportedStateIndicator] The imported records stayed', {error: String(error)}),
                );
            }}
        />
    );
}

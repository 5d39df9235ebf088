/*
 * Wraps TestTools in a screen of its own with a header and a scroll view, so the tools can be used
 * outside the settings. It keeps no state and passes nothing to TestTools, which reads what it
 * needs by itself.
 */
import {MenuItem} from '@src/components/lists/MenuItem';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import ROUTES from '@src/constants/ROUTES';
import {useIsAuthenticated} from '@src/hooks/people/useIsAuthenticated';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toggleTestToolsModal} from '@src/libs/actions/diagnostics/TestTools';
import Navigation from '@src/libs/Navigation/Navigation';
import {TestTools} from './TestTools';

/** The same tools over any page, for a key. */
export default function TestToolsModalPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isAuthenticated = useIsAuthenticated();
    // The back button goes through toggleTestToolsModal, not through Navigation directly, so
    // closing uses the same action as the toggle. The console entry appears only for somebody who
    // is not signed in, and it leads to the public console route instead of the one under
    // settings.
    return (
        <ScreenWrapper testID="TestToolsModalPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton
                title={translate('initialSettingsPage.troubleshoot.testingPreferences')}
                onBackButtonPress={() => toggleTestToolsModal()}
            />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                {!isAuthenticated && (
                    <MenuItem
                        title={translate('initialSettingsPage.troubleshoot.debugConsole')}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.PUBLIC_CONSOLE_DEBUG)}
                    />
                )}
                <TestTools />
            </ScrollView>
        </ScreenWrapper>
    );
}

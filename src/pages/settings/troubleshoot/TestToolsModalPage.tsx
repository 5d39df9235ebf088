import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toggleTestToolsModal} from '@src/libs/actions/diagnostics/TestTools';
import {TestTools} from './TestTools';

/** The same tools over any page, for a key. */
export default function TestToolsModalPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <ScreenWrapper testID="TestToolsModalPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton
                title={translate('initialSettingsPage.troubleshoot.testingPreferences')}
                onBackButtonPress={() => toggleTestToolsModal()}
            />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                <TestTools />
            </ScrollView>
        </ScreenWrapper>
    );
}

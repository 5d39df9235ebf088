import {useEffect} from 'react';
import {icons} from '@src/assets/icons';
import {Header} from '@src/components/screen/Header';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useSearchRouterContext} from '@src/hooks/search/SearchRouterContext';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {SidebarLinks} from './SidebarLinks';

/** The inbox: every conversation of the user, beside the open one or by itself on a narrow window. */
export default function BaseSidebarScreen() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {openSearchRouter} = useSearchRouterContext();
    useEffect(() => {
        Performance.markStart(CONST.TIMING.SIDEBAR_LOADED);
    }, []);
    return (
        <ScreenWrapper testID="BaseSidebarScreen" shouldEnableKeyboardAvoidingView={false} style={styles.bgTransparent}>
            <View
                style={[
                    styles.headerBar,
                    {height: variables.componentSizeLarge, marginTop: shouldUseNarrowLayout ? 4 : variables.headerGap},
                ]}
            >
                <Header title={translate('common.inbox')} />
                <HeaderButton icon={icons['magnifying-glass']} label={translate('common.search')} onPress={openSearchRouter} />
            </View>
            <SidebarLinks />
        </ScreenWrapper>
    );
}

import {useEffect} from 'react';
import {icons} from '@src/assets/icons';
import {Header} from '@src/components/Header';
import {HeaderButton} from '@src/components/HeaderWithBackButton/HeaderButton';
import {ScreenWrapper} from '@src/components/ScreenWrapper';
import {View} from '@src/components/View';
import CONST from '@src/constants/CONST';
import {useSearchRouterContext} from '@src/hooks/SearchRouterContext';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {variables} from '@src/styles';
import {Performance} from '@src/libs/Telemetry/Performance';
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

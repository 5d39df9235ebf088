/*
 * Lays out the inbox page as a header bar with the list of chats below it. The width of the window
 * changes only the bar: a narrow one gets a top margin of 4 and a search button beside the title,
 * a wide one gets the header gap and no button. The list is given no props and finds its own data.
 */
import {useEffect} from 'react';
import {Header} from '@src/components/screen/Header';
import {SearchButton} from '@src/components/screen/HeaderWithBackButton/SearchButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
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
    useEffect(() => {
        // The empty dependency list ties the mark to the mounting of the screen, so a change of
        // language or layout draws again without restarting the timing.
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
                {shouldUseNarrowLayout && <SearchButton />}
            </View>
            <SidebarLinks />
        </ScreenWrapper>
    );
}

import {use, useId} from 'react';
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {FullScreenBlockingViewContext} from '@src/hooks/layout/FullScreenBlockingViewContext';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {ScreenTitleContext} from '@src/hooks/navigation/ScreenTitleContext';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {variables} from '@src/styles';
import type {Style} from '@src/styles';

type SplitLayoutProps = {
    /** Without one, the page begins at the left edge of what holds it. */
    sidebar?: ReactNode;
    /** The pages; absent while a narrow window shows the sidebar alone. */
    children?: ReactNode;
    /** Whether pages lie over the sidebar of a narrow window and hide it. */
    isSidebarCovered?: boolean;
};

/** A sidebar beside the tab bar, and the page as a sheet beside it; on a narrow window one of the two. */
export function SplitLayout({sidebar, children, isSidebarCovered = false}: SplitLayoutProps) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {isBlockingViewVisible} = use(FullScreenBlockingViewContext);
    const [isDebugModeEnabled = false] = useLodex(LODEXKEYS.IS_DEBUG_MODE_ENABLED);
    const [sidebarTitleID, pageTitleID] = [useId(), useId()];

    const column: Style = isSmallScreenWidth
        ? {position: 'absolute', inset: 0, backgroundColor: theme.appBG}
        : {
              width: variables.navigationTabBarSize + variables.sideBarWithLHBWidth,
              paddingLeft: variables.navigationTabBarSize,
              // At its foot lies what explains a tab's dot
              paddingBottom: isDebugModeEnabled ? variables.optionRowHeight : 0,
          };
    const sheet: Style = isSmallScreenWidth
        ? {position: 'absolute', inset: 0}
        : {
              backgroundColor: theme.appBG,
              // What covers the whole window lies beside nothing
              ...(!isBlockingViewVisible && {
                  marginTop: variables.headerGap,
                  borderTopWidth: variables.hairline,
                  borderLeftWidth: variables.hairline,
                  borderColor: theme.border,
                  borderTopLeftRadius: variables.componentBorderRadiusCard,
              }),
          };
    return (
        <View role="main" style={[styles.flex1, styles.flexRow, {backgroundColor: isSmallScreenWidth ? theme.appBG : theme.sidebar}]}>
            {sidebar !== undefined && (
                <View inert={isSidebarCovered} style={[column, isSidebarCovered && styles.visibilityHidden]}>
                    <ScreenTitleContext value={sidebarTitleID}>{sidebar}</ScreenTitleContext>
                </View>
            )}
            <View style={[styles.flex1, styles.overflowHidden, sheet, !children && styles.dNone]}>
                <ScreenTitleContext value={pageTitleID}>{children}</ScreenTitleContext>
            </View>
        </View>
    );
}

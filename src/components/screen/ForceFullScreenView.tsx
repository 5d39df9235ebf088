import {NavigationRouteContext} from '@react-navigation/core';
import {use, useLayoutEffect} from 'react';
import type {ReactNode} from 'react';
import {FullScreenBlockingViewContext} from '@src/hooks/layout/FullScreenBlockingViewContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {View} from '@src/components/controls/View';

/** Lets a view cover the whole window, also the tab bar. */
export function ForceFullScreenView({children, shouldForceFullScreen = false}: {children: ReactNode; shouldForceFullScreen?: boolean}) {
    const styles = useThemeStyles();
    const routeKey = use(NavigationRouteContext)?.key;
    const {addRouteKey, removeRouteKey} = use(FullScreenBlockingViewContext);

    // A screen that lies under another one is frozen, which ends only its layout effects
    useLayoutEffect(() => {
        if (!shouldForceFullScreen || !routeKey) {
            return undefined;
        }
        addRouteKey(routeKey);
        return () => removeRouteKey(routeKey);
    }, [addRouteKey, removeRouteKey, routeKey, shouldForceFullScreen]);

    return shouldForceFullScreen ? <View style={styles.forcedBlockingViewContainer}>{children}</View> : children;
}

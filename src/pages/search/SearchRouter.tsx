/*
 * Puts the search field over whatever screen is showing, full size with a back button on small
 * screens and at a fixed width on others. When it opens it notes the report on screen, if the
 * inbox is showing, and hands it to the field. A submitted query closes the router and opens the
 * search.
 */
import {useEffect, useState} from 'react';
import {SearchField} from '@src/components/search/SearchField';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {useLocalize} from '@src/hooks/useLocalize';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import {useSearchRouterContext} from '@src/hooks/search/SearchRouterContext';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {endSpan} from '@src/libs/diagnostics/spans';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {isFullScreenName} from '@src/libs/Navigation/helpers/routeNames';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import Navigation from '@src/libs/Navigation/Navigation';
import {openSearch} from './openSearch';

const WIDTH = 480;

/**
 * Takes the last full screen route and passes over anything lying on top: an inbox with a modal
 * above it still counts as shown. Before there is a root state the comparison is with undefined
 * and gives false.
 */
const isInboxShown = () =>
    navigationRef.getRootState()?.routes.findLast(({name}) => isFullScreenName(name))?.name === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR;

/** The search field over any screen. */
export default function SearchRouter() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {closeSearchRouter} = useSearchRouterContext();
    // The initialiser runs once, so the report stays the one that was showing at opening, even if
    // navigation changes while the field is up.
    const [reportID] = useState(() => (isInboxShown() ? Navigation.getTopmostReportId() : undefined));
    // Runs after the first draw, so the measurements of opening include the time taken to mount
    // the field.
    useEffect(() => {
        Timing.end(CONST.TIMING.OPEN_SEARCH);
        Performance.markEnd(CONST.TIMING.OPEN_SEARCH);
        endSpan(CONST.TELEMETRY.SPAN_OPEN_SEARCH_ROUTER);
    }, []);
    return (
        <View testID="SearchRouter" style={isSmallScreenWidth ? styles.flex1 : {width: WIDTH}}>
            {isSmallScreenWidth && <HeaderWithBackButton title={translate('common.search')} onBackButtonPress={closeSearchRouter} />}
            <View style={styles.p3}>
                <SearchField
                    isAlone
                    reportID={reportID}
                    onDone={closeSearchRouter}
                    onSearch={(query) => {
                        // The router closes before the search opens, so it does not stay lying
                        // over the results.
                        closeSearchRouter();
                        openSearch(query);
                    }}
                />
            </View>
        </View>
    );
}

import {SearchField} from '@src/components/search/SearchField';
import {View} from '@src/components/controls/View';
import {useSearchRouterContext} from '@src/hooks/search/SearchRouterContext';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {openSearch} from './openSearch';

const WIDTH = 480;

/** The search field over any screen. */
export default function SearchRouter() {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {closeSearchRouter} = useSearchRouterContext();
    return (
        <View testID="SearchRouter" style={[styles.p3, isSmallScreenWidth ? styles.flex1 : {width: WIDTH}]}>
            <SearchField
                isAlone
                onDone={closeSearchRouter}
                onSearch={(query) => {
                    closeSearchRouter();
                    openSearch(query);
                }}
            />
        </View>
    );
}

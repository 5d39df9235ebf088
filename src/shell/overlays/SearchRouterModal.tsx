import {useState} from 'react';
import {Modal} from '@src/components/layers/Modal';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useSearchRouterContext} from '@src/hooks/search/SearchRouterContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getPage} from '@src/libs/Navigation/navigators/pages';

const {CENTERED_SWIPEABLE_TO_RIGHT, POPOVER} = CONST.MODAL.MODAL_TYPE;
const ANCHOR = {right: 6, top: 6};

/** The search field with its suggestions, over whatever is shown. The search area registers it under this name. */
const SearchRouter = getPage('SearchRouter');

export function SearchRouterModal() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {isSearchRouterDisplayed, closeSearchRouter} = useSearchRouterContext();
    // One that is called up again while the last one still leaves begins anew, and takes what is typed for it
    const [opening, setOpening] = useState({isDisplayed: isSearchRouterDisplayed, count: 0});
    if (opening.isDisplayed !== isSearchRouterDisplayed) {
        setOpening({isDisplayed: isSearchRouterDisplayed, count: opening.count + Number(isSearchRouterDisplayed)});
    }
    return (
        <Modal
            isVisible={isSearchRouterDisplayed}
            type={isSmallScreenWidth ? CENTERED_SWIPEABLE_TO_RIGHT : POPOVER}
            popoverAnchorPosition={ANCHOR}
            onClose={closeSearchRouter}
            accessibilityLabel={translate('common.search')}
        >
            <View testID="SearchRouterModal" style={isSmallScreenWidth && styles.flex1}>
                <SearchRouter key={opening.count} />
            </View>
        </Modal>
    );
}

/*
 * Draws the search icon of a header and, on a press, starts the measurements of how long search
 * takes to open before it opens the search router.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useSearchRouterContext} from '@src/hooks/search/SearchRouterContext';
import {useLocalize} from '@src/hooks/useLocalize';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import {startSpan} from '@src/libs/diagnostics/spans';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {HeaderButton} from './HeaderButton';

/**
 * One constant serves as the span's key, name and operation.
 */
const {SPAN_OPEN_SEARCH_ROUTER} = CONST.TELEMETRY;

/** Opens the search field over whatever is shown. */
export function SearchButton() {
    const {translate} = useLocalize();
    const {openSearchRouter} = useSearchRouterContext();
    // The timer, the mark and the span start first, so that the work of opening falls within what
    // they measure.
    const open = () => {
        Timing.start(CONST.TIMING.OPEN_SEARCH);
        Performance.markStart(CONST.TIMING.OPEN_SEARCH);
        startSpan(SPAN_OPEN_SEARCH_ROUTER, {name: SPAN_OPEN_SEARCH_ROUTER, op: SPAN_OPEN_SEARCH_ROUTER});
        openSearchRouter();
    };
    // The wrapper is applied while rendering, and what it returns handles the press. Nothing is
    // measured unless it lets the action run.
    return (
        <HeaderButton
            testID="searchButton"
            icon={icons['magnifying-glass']}
            label={translate('common.search')}
            onPress={runIfActionAllowed(open)}
        />
    );
}

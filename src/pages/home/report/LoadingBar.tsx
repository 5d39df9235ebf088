import './loading-bar.css';
import {View} from '@src/components/controls/View';
import {useLoadingBarVisibility} from '@src/hooks/reports/useLoadingBarVisibility';

/** A thin line under the header that moves while something is on its way. */
export function LoadingBar() {
    const isVisible = useLoadingBarVisibility();
    return <View aria-hidden className={isVisible ? 'loading-bar loading-bar-on' : 'loading-bar'} />;
}

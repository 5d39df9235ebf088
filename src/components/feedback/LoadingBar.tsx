import './loading-bar.css';
import {View} from '@src/components/controls/View';

/** A thin line under a header that moves while something is on its way. */
export function LoadingBar({shouldShow}: {shouldShow: boolean}) {
    return <View aria-hidden className={shouldShow ? 'loading-bar loading-bar-on' : 'loading-bar'} />;
}

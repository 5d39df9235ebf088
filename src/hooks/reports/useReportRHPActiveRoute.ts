import {useState} from 'react';
import Navigation from '@src/libs/Navigation/Navigation';

/** The report in the right-hand pane that a page opened from it returns to, as it was when first asked for. */
export function useReportRHPActiveRoute() {
    const [value] = useState(() => {
        let activeRoute = '';
        return {getReportRHPActiveRoute: () => (activeRoute ||= Navigation.getReportRHPActiveRoute())};
    });
    return value;
}

import {useEffect, useRef} from 'react';
import {closeImportPage} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';

/** Forgets an import once its page has gone, so that the page never shows that it has no file: a finished one at once, others with the pane. */
export function useCloseImportPage() {
    const isClosing = useRef(false);
    useEffect(() => {
        Navigation.onModalDismissedOnce(closeImportPage);
        return () => {
            if (isClosing.current) {
                closeImportPage();
            }
        };
    }, []);
    return {
        setIsClosing: (flag: boolean) => {
            isClosing.current = flag;
        },
    };
}

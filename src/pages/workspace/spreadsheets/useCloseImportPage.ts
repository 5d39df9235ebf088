import {useEffect, useRef} from 'react';
import {closeImportPage} from '@src/libs/actions/workspaces';

/** Forgets a finished import only once its page has gone, so that the page never shows that it has no file. */
export function useCloseImportPage() {
    const isClosing = useRef(false);
    useEffect(
        () => () => {
            if (isClosing.current) {
                closeImportPage();
            }
        },
        [],
    );
    return {
        setIsClosing: (flag: boolean) => {
            isClosing.current = flag;
        },
    };
}

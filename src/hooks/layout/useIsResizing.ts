import {useEffect, useState} from 'react';
import {useDebounce} from '@src/hooks/timing/useDebounce';

const REST = 500;

/** True from the first change of the window's size until it has rested for a while. */
export function useIsResizing(): boolean {
    const [isResizing, setIsResizing] = useState(false);
    const finish = useDebounce(() => setIsResizing(false), REST);
    useEffect(() => {
        const handleResize = () => {
            setIsResizing(true);
            finish();
        };
        window.addEventListener('resize', handleResize);
        return () => window.removeEventListener('resize', handleResize);
    }, [finish]);
    return isResizing;
}

import {memo, use} from 'react';
import type {ReactNode} from 'react';
import {LeavingContext} from '@src/hooks/layout/LeavingContext';

const Kept = memo(
    ({children}: {isKept: boolean; children: ReactNode}) => children,
    (_, {isKept}) => isKept,
);

/** Goes on showing what was there when the screen or pane around it began to leave: a choice must not move the rows under the hand. */
export function StandStill({children}: {children: ReactNode}) {
    return <Kept isKept={use(LeavingContext)}>{children}</Kept>;
}

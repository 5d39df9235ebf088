import {memo} from 'react';
import type {ReactNode} from 'react';
import {FaultBoundary} from '@src/components/feedback/FaultBoundary';
import {Placed} from '../Placed';

interface RowProps {
    item: unknown;
    index: number;
    /** Changes when the row moves among the others. */
    place: number;
    // A method, since its parameter is whatever the list holds
    renderItem(row: {item: unknown; index: number}): ReactNode;
}

const RowContent = ({item, index, renderItem}: Omit<RowProps, 'place'>) => renderItem({item, index});

// The virtualizer asks for all visible rows again whenever one scrolls in; those that stay the same must cost nothing.
export const Row = memo(({place, ...props}: RowProps) => (
    <FaultBoundary subject={props.item}>
        <Placed place={place}>
            <RowContent {...props} />
        </Placed>
    </FaultBoundary>
));

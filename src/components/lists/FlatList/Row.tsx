import {memo} from 'react';
import type {ReactNode} from 'react';
import {FaultBoundary} from '@src/components/feedback/FaultBoundary';
import {Placed} from '../Placed';

interface RowProps {
    item: unknown;
    index: number;
    // A method, since its parameter is whatever the list holds
    renderItem(row: {item: unknown; index: number}): ReactNode;
}

const RowContent = ({item, index, renderItem}: RowProps) => renderItem({item, index});

// The virtualizer asks for all visible rows again whenever one scrolls in; those that stay the same must cost nothing.
export const Row = memo((props: RowProps) => (
    <FaultBoundary subject={props.item}>
        <Placed place={props.index}>
            <RowContent {...props} />
        </Placed>
    </FaultBoundary>
));

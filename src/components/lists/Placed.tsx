import {use} from 'react';
import type {ReactNode} from 'react';
import {PlaceContext} from '@src/hooks/focus/PlaceContext';

/** Tells the buttons of a row when it gets another place: one that pays or deletes takes no press that was meant for the row before it. */
export function Placed({place, children}: {place: number | string; children: ReactNode}) {
    return <PlaceContext value={`${use(PlaceContext)}/${place}`}>{children}</PlaceContext>;
}

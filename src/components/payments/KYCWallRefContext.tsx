import {createContext, useRef} from 'react';
import type {ReactNode, RefObject} from 'react';
import type {InterruptedPayment} from '@src/libs/actions/payments/PaymentMethodActions';

/** Holds the wall that last sent the user off to set something up, so that the flow can hand back to it. */
export const KYCWallRefContext = createContext<RefObject<InterruptedPayment | null>>({current: null});

export function KYCWallRefContextProvider({children}: {children: ReactNode}) {
    const wallRef = useRef<InterruptedPayment>(null);
    return <KYCWallRefContext value={wallRef}>{children}</KYCWallRefContext>;
}

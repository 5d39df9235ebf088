import {useState} from 'react';

/** Which of a report's steps has just been taken, for as long as its button says so. */
export function usePaymentAnimations() {
    const [running, setRunning] = useState<'paid' | 'approved' | 'submitting'>();
    return {
        isPaidAnimationRunning: running === 'paid',
        isApprovedAnimationRunning: running === 'approved',
        isSubmittingAnimationRunning: running === 'submitting',
        startAnimation: () => setRunning('paid'),
        startApprovedAnimation: () => setRunning('approved'),
        startSubmittingAnimation: () => setRunning('submitting'),
        stopAnimation: () => setRunning(undefined),
    };
}

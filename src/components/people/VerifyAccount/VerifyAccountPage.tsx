import type {PageProps} from '@src/libs/Navigation/types';
import {VerifyAccountPageBase} from './VerifyAccountPageBase';

/** For every feature whose address says where to go on, and where back to. */
export default function VerifyAccountPage({route}: PageProps) {
    return <VerifyAccountPageBase navigateBackTo={route.params?.backTo} navigateForwardTo={route.params?.forwardTo} />;
}

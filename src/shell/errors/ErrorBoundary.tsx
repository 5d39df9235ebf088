/*
 * Catches errors thrown while the tree below is drawn and shows a page in its place. The class
 * keeps the error in its state, logs it, and picks the page by the error's message. The function
 * around it exists because the class can't call hooks: it supplies the default logger and the
 * callback that takes the splash screen away.
 */
import {Component} from 'react';
import type {ErrorInfo, ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useSplashScreenStateContext} from '@src/hooks/navigation/SplashScreenStateContext';
import {BootSplash} from '@src/libs/platform/BootSplash';
import Log from '@src/libs/diagnostics/Log';
import {GenericErrorPage} from './GenericErrorPage';
import {UpdateRequiredPage} from './UpdateRequiredPage';

type LogError = (errorMessage: string, error: Error, errorInfo: string) => void;

interface ErrorBoundaryProps {
    /** The line that goes into the log with each error. */
    errorMessage: string;
    logError?: LogError;
    children: ReactNode;
}

const logCrash: LogError = (errorMessage, error, errorInfo) =>
    Log.alert(`${CONST.ERROR.ENSURE_BUG_BOT} - ${errorMessage}: ${error.message}`, {errorInfo}, false);

interface BoundaryProps extends Required<ErrorBoundaryProps> {
    onError: () => void;
}

class Boundary extends Component<BoundaryProps, {error?: Error}> {
    override state: {error?: Error} = {};

    /**
     * React calls this while rendering, so it must stay free of side effects; logging waits for
     * componentDidCatch. Anything can be thrown, and a thrown string 'x' becomes an Error with the
     * message 'x', so the pages can rely on a message.
     */
    static getDerivedStateFromError(thrown: unknown) {
        return {error: thrown instanceof Error ? thrown : new Error(String(thrown))};
    }

    override componentDidCatch(thrown: unknown, info: ErrorInfo) {
        const {error} = Boundary.getDerivedStateFromError(thrown);
        this.props.logError(this.props.errorMessage, error, JSON.stringify(info));
        this.props.onError();
    }

    override render() {
        const {error} = this.state;
        if (!error) {
            return this.props.children;
        }
        if (error.message === CONST.ERROR.UPDATE_REQUIRED) {
            return <UpdateRequiredPage />;
        }
        // Clearing the error draws the children anew. If they throw again, the new error leads
        // back to this page.
        return <GenericErrorPage error={error} onReset={() => this.setState({error: undefined})} />;
    }
}

/** Shows a page that offers a way on, in place of a tree that failed while it was drawn. */
export function ErrorBoundary({logError = logCrash, ...props}: ErrorBoundaryProps) {
    const {setSplashScreenState} = useSplashScreenStateContext();
    // A crash during the start would otherwise stay behind the splash screen. The state changes
    // after hiding has finished.
    const showPage = () => void BootSplash.hide().then(() => setSplashScreenState(CONST.BOOT_SPLASH_STATE.HIDDEN));
    return <Boundary {...props} logError={logError} onError={showPage} />;
}

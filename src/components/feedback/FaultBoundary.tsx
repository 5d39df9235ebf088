import {Component} from 'react';
import type {ErrorInfo, ReactNode} from 'react';
import {Text} from '@src/components/controls/Text';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Log from '@src/libs/diagnostics/Log';

interface FaultBoundaryProps {
    /** What is drawn here; with another one the children get a new try. */
    subject: unknown;
    /** A line of text by default, as fits a row. */
    fallback?: ReactNode;
    children: ReactNode;
}

interface FaultBoundaryState {
    subject: unknown;
    hasFailed: boolean;
}

function FailedRow() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return <Text style={[styles.textLabelSupporting, styles.ph5, styles.pv3]}>{translate('genericErrorPage.cannotBeShown')}</Text>;
}

/** Lets a record that can't be drawn cost its own place, and nothing around it. */
export class FaultBoundary extends Component<FaultBoundaryProps, FaultBoundaryState> {
    override state = {subject: this.props.subject, hasFailed: false};

    static getDerivedStateFromProps({subject}: FaultBoundaryProps, state: FaultBoundaryState) {
        return Object.is(subject, state.subject) ? null : {subject, hasFailed: false};
    }

    static getDerivedStateFromError() {
        return {hasFailed: true};
    }

    override componentDidCatch(error: unknown, {componentStack}: ErrorInfo) {
        Log.alert('[FaultBoundary] A part of the window could not be drawn', {error, componentStack}, false);
    }

    override render() {
        return this.state.hasFailed ? (this.props.fallback ?? <FailedRow />) : this.props.children;
    }
}

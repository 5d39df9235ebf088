import type {ReactNode} from 'react';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {WorkspaceFrame} from './WorkspaceFrame';
import type {WorkspaceFrameProps} from './WorkspaceFrame';

export interface WorkspacePaneProps extends WorkspaceFrameProps {
    /** Says at the head of the body what the pane is for. */
    description?: ReactNode;
}

/** The frame of a pane in which something of a workspace is changed. */
export function WorkspacePane({description, children, ...frame}: WorkspacePaneProps) {
    const styles = useThemeStyles();
    return (
        <WorkspaceFrame {...frame} includeSafeAreaPaddingBottom>
            {!!description && (
                <View style={[styles.ph5, styles.pb4]}>
                    {typeof description === 'string' ? <Text style={styles.textSupporting}>{description}</Text> : description}
                </View>
            )}
            {children}
        </WorkspaceFrame>
    );
}

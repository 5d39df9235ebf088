import {createContext, use, useState} from 'react';
import type {ReactNode} from 'react';
import type {FileObject} from '@src/libs/files/FileUtils';
import Navigation from '@src/libs/Navigation/Navigation';

/** What an address can't carry of files that are about to be shown. */
export interface CurrentAttachment {
    /** Picked files that wait for the user's word. */
    files: FileObject[];
    /** Sends them. */
    onConfirm: (files: FileObject[]) => void;
    /** Called when the view is gone, whether or not they were sent. */
    onClose?: () => void;
}

interface AttachmentModalContextValue {
    /** Whether the user has hidden or revealed a flagged message, by its ID; nothing before either. */
    isAttachmentHidden: (reportActionID: string) => boolean | undefined;
    updateHiddenAttachments: (reportActionID: string, isHidden: boolean) => void;
    setCurrentAttachment: (attachment: CurrentAttachment | undefined) => void;
    getCurrentAttachment: () => CurrentAttachment | undefined;
}

const AttachmentModalContext = createContext<AttachmentModalContextValue>({
    isAttachmentHidden: () => false,
    updateHiddenAttachments: () => {},
    setCurrentAttachment: () => {},
    getCurrentAttachment: () => undefined,
});

export const useAttachmentModalContext = () => use(AttachmentModalContext);

function createValue(): AttachmentModalContextValue {
    let current: CurrentAttachment | undefined;
    let hidden = {reportID: '', flags: new Map<string, boolean>()};
    /** What was revealed in one chat is forgotten in the next. */
    const getFlags = () => {
        const reportID = Navigation.getTopmostReportId() ?? '';
        hidden = hidden.reportID === reportID ? hidden : {reportID, flags: new Map()};
        return hidden.flags;
    };
    return {
        isAttachmentHidden: (reportActionID) => getFlags().get(reportActionID),
        updateHiddenAttachments: (reportActionID, isHidden) => void getFlags().set(reportActionID, isHidden),
        setCurrentAttachment: (attachment) => {
            current = attachment;
        },
        getCurrentAttachment: () => current,
    };
}

/** Carries files from the page that has them to the one that shows them. Setting them draws nothing anew. */
export function AttachmentModalContextProvider({children}: {children: ReactNode}) {
    const [value] = useState(createValue);
    return <AttachmentModalContext value={value}>{children}</AttachmentModalContext>;
}

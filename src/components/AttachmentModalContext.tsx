import {createContext, use, useEffect, useState} from 'react';
import type {ReactNode} from 'react';
import {useCurrentReportID} from '@src/hooks/useCurrentReportID';
import type {FileObject} from '@src/libs/FileUtils';

/** What an address can't carry of a file that is about to be shown. */
export interface CurrentAttachment {
    source?: string;
    originalFileName?: string;
    headerTitle?: string;
    /** Picked files that wait for the user's word. */
    files?: FileObject[];
    /** Sends them. */
    onConfirm?: (files: FileObject[]) => void;
    onShow?: () => void;
    onClose?: () => void;
}

interface AttachmentModalContextValue {
    isAttachmentHidden: (id: string) => boolean | undefined;
    updateHiddenAttachments: (id: string, isHidden: boolean) => void;
    setCurrentAttachment: (attachment: CurrentAttachment | undefined) => void;
    getCurrentAttachment: () => CurrentAttachment | undefined;
}

export const AttachmentModalContext = createContext<AttachmentModalContextValue>({
    isAttachmentHidden: () => false,
    updateHiddenAttachments: () => {},
    setCurrentAttachment: () => {},
    getCurrentAttachment: () => undefined,
});

export const useAttachmentModalContext = () => use(AttachmentModalContext);

function createValue() {
    const hidden = new Map<string, boolean>();
    let current: CurrentAttachment | undefined;
    return {
        hidden,
        value: {
            isAttachmentHidden: (id: string) => hidden.get(id),
            updateHiddenAttachments: (id: string, isHidden: boolean) => void hidden.set(id, isHidden),
            setCurrentAttachment: (attachment: CurrentAttachment | undefined) => {
                current = attachment;
            },
            getCurrentAttachment: () => current,
        },
    };
}

/** Carries files from the page that has them to the one that shows them. Setting them draws nothing anew. */
export function AttachmentModalContextProvider({children}: {children: ReactNode}) {
    const [{hidden, value}] = useState(createValue);
    const reportID = useCurrentReportID();
    useEffect(() => hidden.clear(), [hidden, reportID]);
    return <AttachmentModalContext value={value}>{children}</AttachmentModalContext>;
}

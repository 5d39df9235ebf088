import {createContext, use, useState} from 'react';
import type {ReactNode} from 'react';
import type {FileObject} from '@src/libs/files/FileUtils';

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
    setCurrentAttachment: (attachment: CurrentAttachment | undefined) => void;
    getCurrentAttachment: () => CurrentAttachment | undefined;
}

const AttachmentModalContext = createContext<AttachmentModalContextValue>({
    setCurrentAttachment: () => {},
    getCurrentAttachment: () => undefined,
});

export const useAttachmentModalContext = () => use(AttachmentModalContext);

function createValue(): AttachmentModalContextValue {
    let current: CurrentAttachment | undefined;
    return {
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

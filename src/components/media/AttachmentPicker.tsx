import {useState} from 'react';
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {isMobileChrome} from '@src/libs/platform/device/Browser';
import {withObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {isVisible, onVisibilityChange} from '@src/libs/platform/Visibility';
import type {ValueOf} from '@src/types/utils/ValueOf';

interface PickerCallbacks {
    /** Gets the files, each with an address to be released by its new owner. */
    onPicked: (files: FileObject[]) => void;
    onCanceled?: () => void;
}

interface AttachmentPickerProps {
    /** Draws what opens the picker. */
    children: (picker: {openPicker: (callbacks: PickerCallbacks) => void}) => ReactNode;
    type?: ValueOf<typeof CONST.ATTACHMENT_PICKER_TYPE>;
    /** Extensions such as "pdf", or "msword", "text" and "message" for what has several. */
    acceptedFileTypes?: readonly string[];
    allowMultiple?: boolean;
    accessibilityLabel?: string;
}

const MEDIA_TYPES: Partial<Record<string, string>> = {msword: 'application/msword', text: 'text/plain', message: 'message/rfc822'};

function getAcceptedTypes({type, acceptedFileTypes}: AttachmentPickerProps): string | undefined {
    if (acceptedFileTypes) {
        return acceptedFileTypes.map((name) => MEDIA_TYPES[name] ?? `.${name}`).join(',');
    }
    return type === CONST.ATTACHMENT_PICKER_TYPE.IMAGE && !isMobileChrome() ? 'image/*' : undefined;
}

/** The file dialog of the system, which belongs to an input of the page. One is open at a time. */
function createPicker() {
    let input: HTMLInputElement | null = null;
    let waiting: PickerCallbacks | undefined;
    const finish = () => {
        const callbacks = waiting;
        waiting = undefined;
        return callbacks;
    };
    const handleCancel = () => {
        const callbacks = finish();
        if (isVisible()) {
            callbacks?.onCanceled?.();
            return;
        }
        // Whatever comes next would be lost on somebody who looks at another window
        const stop = onVisibilityChange(() => {
            stop();
            callbacks?.onCanceled?.();
        });
    };
    return {
        attach: (element: HTMLInputElement) => {
            input = element;
            element.addEventListener('cancel', handleCancel);
            return () => element.removeEventListener('cancel', handleCancel);
        },
        openPicker: (callbacks: PickerCallbacks) => {
            if (!waiting) {
                waiting = callbacks;
                input?.click();
            }
        },
        take: (files: FileObject[]) => {
            const callbacks = finish();
            if (files.length > 0) {
                callbacks?.onPicked(files.map(withObjectURL));
            }
        },
    };
}

/** Lets the user choose files of this computer. What may be done with them, the caller checks. */
export function AttachmentPicker(props: AttachmentPickerProps) {
    const {children, allowMultiple = false, accessibilityLabel} = props;
    const [{attach, openPicker, take}] = useState(createPicker);
    return (
        <>
            <input
                ref={attach}
                type="file"
                hidden
                aria-label={accessibilityLabel}
                multiple={allowMultiple}
                accept={getAcceptedTypes(props)}
                onClick={(event) => event.stopPropagation()}
                onChange={({currentTarget}) => {
                    const files = [...(currentTarget.files ?? [])];
                    // The same file may be chosen again
                    currentTarget.value = '';
                    take(files);
                }}
            />
            {children({openPicker})}
        </>
    );
}

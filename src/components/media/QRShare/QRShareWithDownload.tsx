import {useImperativeHandle, useRef} from 'react';
import type {Ref} from 'react';
import {cleanFileNameCharacters} from '@commonkit/fileNames';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {fileDownload} from '@src/libs/files/fileDownload';
import {QRShare} from './QRShare';
import type {QRShareHandle, QRShareProps} from './QRShare';

export interface QRShareWithDownloadHandle {
    /** Saves the code as a picture. Fulfilled when the download is over, however it ended. */
    download: () => Promise<void>;
}

/** The same card, whose code can be saved. */
export function QRShareWithDownload({ref, logo, ...props}: Omit<QRShareProps, 'ref'> & {ref?: Ref<QRShareWithDownloadHandle>}) {
    const {isOffline} = useNetwork();
    const card = useRef<QRShareHandle>(null);
    useImperativeHandle(ref, () => ({
        download: async () => {
            const code = card.current?.getSvg();
            if (!code) {
                throw new Error('There is no code to save');
            }
            // Titles are other people's words
            await fileDownload(await code.toDataURL(), cleanFileNameCharacters(`${props.title ?? 'QRCode'}-ShareCode.png`));
        },
    }));
    return <QRShare {...props} ref={card} logo={isOffline ? undefined : logo} />;
}

import {createRoot} from 'react-dom/client';

/** Between two tries to fetch the client. */
const RETRY_INTERVAL = 3000;

const container = document.getElementById('root');
if (!container) {
    throw new Error('The page has no root element');
}
const root = createRoot(container);

if (import.meta.env.DEV && window.location.pathname === '/gallery') {
    void Promise.all([import('@lodex'), import('./setup/storeOptions'), import('./pages/gallery/GalleryPage')]).then(
        ([{default: Lodex}, {storeOptions}, {GalleryPage}]) => {
            Lodex.init(storeOptions);
            document.getElementById('splash')?.remove();
            root.render(<GalleryPage />);
        },
    );
} else {
    import('./client').then(
        ({startClient, App}) => {
            startClient();
            root.render(<App />);
        },
        // A lost connection, or a new build in this very moment. The browser doesn't fetch the same code again.
        () => window.setTimeout(() => window.location.reload(), RETRY_INTERVAL),
    );
}

import {createRoot} from 'react-dom/client';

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
    void import('./client').then(({startClient, App}) => {
        startClient();
        root.render(<App />);
    });
}

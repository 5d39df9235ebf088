import {createRoot} from 'react-dom/client';

const container = document.getElementById('root');
if (!container) {
    throw new Error('The page has no root element');
}
const root = createRoot(container);

if (import.meta.env.DEV && window.location.pathname === '/gallery') {
    void import('./pages/gallery/GalleryPage').then(({GalleryPage}) => root.render(<GalleryPage />));
} else {
    void Promise.all([import('./setup'), import('./App')]).then(([{startClient}, {App}]) => {
        startClient();
        root.render(<App />);
    });
}

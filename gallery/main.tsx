import { createRoot } from 'react-dom/client';
import { registerFonts } from '@/platform/fonts';
import { AppDataContext } from '@/shell/AppDataContext';
import { loadGlyphs } from '@/ui/shared/text/glyphs';
import { ToastHost } from '@/ui/shared/toast/ToastHost';
import { Gallery } from './Gallery';

registerFonts();
await loadGlyphs();

createRoot(document.getElementById('root') as HTMLElement).render(
  <AppDataContext>
    <Gallery />
    <ToastHost />
  </AppDataContext>,
);

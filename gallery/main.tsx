import { createRoot } from 'react-dom/client';
import { registerFonts } from '@/platform/fonts';
import { AppDataContext } from '@/shell/AppDataContext';
import { ToastHost } from '@/ui/shared/toast/ToastHost';
import { Gallery } from './Gallery';

registerFonts();

createRoot(document.getElementById('root') as HTMLElement).render(
  <AppDataContext>
    <Gallery />
    <ToastHost />
  </AppDataContext>,
);

import { createRoot } from 'react-dom/client';
import { AppDataContext } from '@/app/shell/AppDataContext';
import { registerFonts } from '@/platform/fonts';
import { ToastHost } from '@/ui/shared/ToastHost';
import { Gallery } from './Gallery';

registerFonts();

createRoot(document.getElementById('root') as HTMLElement).render(
  <AppDataContext>
    <Gallery />
    <ToastHost />
  </AppDataContext>,
);

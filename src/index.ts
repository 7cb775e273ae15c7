import { registerRootComponent } from 'expo';
import { CrashReporter } from './app/CrashReporter';
import { initNotificationManager } from './app/NotificationManager';
import { restoreLanguage } from './localization/currentLanguage';
import { keepCoveredLayout } from './platform/coveredLayout';
import { registerFonts } from './platform/fonts';
import { App } from './shell/App';
import { restoreThemeMode } from './ui/theme/themeMode';

keepCoveredLayout();
CrashReporter.init();
initNotificationManager().init();
registerFonts();
void restoreLanguage(); // Texts arrive while the screens are being prepared.
void restoreThemeMode(); // The splash is the first to show it.
registerRootComponent(App);

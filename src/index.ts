import { registerRootComponent } from 'expo';
import { CrashReporter } from './app/crash/CrashReporter';
import { initNotificationManager } from './app/push/NotificationManager';
import { restoreLanguage } from './localization/currentLanguage';
import { registerFonts } from './platform/fonts';
import { App } from './shell/App';

CrashReporter.init();
initNotificationManager().init();
registerFonts();
void restoreLanguage(); // Texts arrive while the screens are being prepared.
registerRootComponent(App);

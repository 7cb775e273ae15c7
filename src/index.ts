import { registerRootComponent } from 'expo';
import { CrashReporter } from './app/crash/CrashReporter';
import { initNotificationManager } from './app/push/NotificationManager';
import { App } from './app/shell/App';
import { registerFonts } from './platform/fonts';

CrashReporter.init();
initNotificationManager().init();
registerFonts();
registerRootComponent(App);

/*
 * Gives the added texts of the home screen's header and widgets, which `addTexts` merges over the
 * catalog. Most are written here in four languages and picked by `language`; one is borrowed.
 */
import type { TextSources } from './addTexts';

/**
 * `notifications` repeats the tab's own title, so a change to that catalog text shows here too.
 * `attendance` and `ticketsLeft` are bare words without a § for the number.
 */
export const homeTexts = ({ language, catalog }: TextSources) => ({
  HeaderHome: {
    notifications: catalog.CoreTabNavigator.notificationTab,
    newNotifications: {
      'fr-FR': 'Nouvelles notifications',
      'en-GB': 'New notifications',
      'es-ES': 'Nuevas notificaciones',
      'pt-PT': 'Novas notificações',
    }[language],
    attendance: {
      'fr-FR': 'personnes au club',
      'en-GB': 'people in the club',
      'es-ES': 'personas en el club',
      'pt-PT': 'pessoas no clube',
    }[language],
  },
  MemberAreaTicketWidget: {
    ticketsLeft: {
      'fr-FR': 'tickets restants',
      'en-GB': 'tickets left',
      'es-ES': 'tickets restantes',
      'pt-PT': 'ingressos restantes',
    }[language],
  },
  AccountRefreshStatus: {
    refresh: {
      'fr-FR': 'Actualiser mon statut',
      'en-GB': 'Refresh my status',
      'es-ES': 'Actualizar mi estado',
      'pt-PT': 'Atualizar o meu estado',
    }[language],
  },
  InvoiceWidget: {
    downloadError: {
      'fr-FR': 'Erreur lors du téléchargement de la facture',
      'en-GB': 'Error downloading the invoice',
      'es-ES': 'Error al descargar la factura',
      'pt-PT': 'Erro ao baixar a fatura',
    }[language],
  },
});

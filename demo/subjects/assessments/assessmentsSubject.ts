import type { Subject } from '../../subject.ts';
import { biometric } from './biometric.ts';
import { bodyReport } from './bodyReport.ts';
import { assessmentBookingPage, bookingBilanLink } from './bookingLinks.ts';
import { customForm, customFormAnswer } from './customForm.ts';
import { assessmentFiles, report } from './documents.ts';
import { formReport } from './formReport.ts';

export const assessmentsSubject: Subject = {
  api: {
    biometric,
    bodyReport,
    bookingBilanLink,
    customForm,
    customFormAnswer,
    formReport,
    report,
  },
  pages: { 'assessment-booking': assessmentBookingPage, 'assessment-files': assessmentFiles },
};

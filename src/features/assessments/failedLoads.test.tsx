import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { expectRetry } from '@test/expectRetry';
import { test } from 'vitest';

const customFormId = idOf('customForm', clubIdOf.harbourLane, 'feedback');

test.each<Parameters<typeof expectRetry>>([
  ['GET formReport', ['FormReportScreen'], /168 cm/],
  ['GET biometric', ['BiometricChartScreen', { type: 'TYPE_WEIGHT' }], /^\d\d\/\d\d$/],
  ['GET customForm?', ['CustomFormScreen'], /Your goals this season/],
  ['POST customFormAnswer', ['CustomFormAnswerScreen', { customFormId }], /How are we doing/],
  ['GET customFormAnswer/', ['CustomFormAnswerScreen', { customFormId }], /How are we doing/],
  ['GET bodyReport/bodyReportDateTimeSearch', ['InbodyScreen'], /My Score/],
  ['GET bodyReport/bodyReport?', ['InbodyScreen'], /My Score/],
])('a refused %s can be tried again', expectRetry);

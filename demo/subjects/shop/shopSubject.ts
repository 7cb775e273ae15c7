import type { Subject } from '../../subject.ts';
import { payPage } from './payPage.ts';
import { shopCommand } from './shopCommand.ts';
import { shopPaymentLink } from './shopPaymentLink.ts';
import { shopProduct } from './shopProduct.ts';

export const shopSubject: Subject = {
  api: { shopCommand, shopPaymentLink, shopProduct },
  pages: { order: payPage },
};

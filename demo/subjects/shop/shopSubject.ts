import type { Subject } from '../../subject.ts';
import { shopProduct } from './shopProduct.ts';

export const shopSubject: Subject = { api: { shopProduct } };

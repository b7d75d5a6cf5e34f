/*
 * Hands out order papers as PDF files in two steps. The invoice and warranty routes find the
 * member's order, derive a document from it and answer with the address that publishDocument
 * returns. The documents route later finds a published document by its query parameter and renders
 * the PDF at that moment.
 */
import { Router } from 'express';
import { type Area, type Context, contextOf, json } from '../http/area';
import { writePdf } from '../media/pdf';
import { invoiceOf, publishDocument, requireDocument, warrantyCardOf } from '../shop/orders/documents';
import { requireOrderByLegacyId } from '../shop/orders/orders';
import { requireMember } from '../shop/tokens';
import { textOf } from './query';

/**
 * Resolves the member first and searches with that member, so both download routes share one
 * ownership rule. The path id arrives as text and is converted here.
 */
const ownOrder = (context: Context, legacyId: string | undefined) =>
  requireOrderByLegacyId(context.shop, requireMember(context), Number(legacyId));

export const orderDocumentsArea: Area = {
  routes: Router()
    .get(
      '/v1.6/orders/invoice-download/:id',
      json(({ params }, context) => ({
        data: { url: publishDocument(context.shop, invoiceOf(ownOrder(context, params.id))) },
      })),
    )
    .get(
      '/v1.6/orders/invoice-warranty-download/:id',
      json(({ params, query }, context) => {
        // textOf turns a missing or repeated sku_code into empty text, so warrantyCardOf receives
        // a string in every case.
        const card = warrantyCardOf(ownOrder(context, params.id), textOf(query, 'sku_code'));
        return { data: { url: publishDocument(context.shop, card) } };
      }),
    )
    .get('/documents/:fileName', ({ query }, response) => {
      // This route answers with a file instead of JSON, so it bypasses the json wrapper and takes
      // the context from the response. The parameter t selects the document; the file name in the
      // path is not read.
      const { title, lines } = requireDocument(contextOf(response).shop, textOf(query, 't'));
      response.type('pdf').send(writePdf(title, lines));
    }),
};

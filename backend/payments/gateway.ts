// Stands in for the payment gateway: the script that the checkout page loads, and the endpoints that the script calls.
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { Hono } from 'hono';
import type { PaymentState } from '../../src/api/types/payments';
import type { Store } from '../state';
import { closeOrder } from './orders';

interface Answer {
  bdOrderId?: string;
  authToken?: string;
  /** Without one, the page only asks what is to be paid. */
  outcome?: PaymentState;
}

const outcomes: PaymentState[] = ['Success', 'Failed', 'Refunded', 'WaitingWithBiller', 'Pending'];

/** The checkout's page has no address of its own, and is allowed to call everything under this path. */
export const gatewayPath = '/jssdk/';

const files: Record<string, [name: string, type: string]> = {
  'billdesksdk/billdesksdk.esm.js': ['checkout.js', 'text/javascript'],
  'billdesksdk.js': ['checkout.js', 'text/javascript'],
  'billdesksdk/billdesksdk.css': ['checkout.css', 'text/css'],
};

export function gateway(store: Store) {
  const app = new Hono();
  for (const [address, [name, type]] of Object.entries(files)) {
    app.get(`/v1/dist/${address}`, (c) =>
      c.body(readFileSync(path.join(__dirname, 'gateway', name), 'utf8'), 200, { 'Content-Type': type }),
    );
  }

  app.post('/v1/order', async (c) => {
    const { bdOrderId, authToken, outcome }: Answer = JSON.parse((await c.req.text()) || '{}');
    const isAsked = (order: Answer) => order.bdOrderId === bdOrderId && order.authToken === authToken;
    const account = Object.values(store.state.accounts).find(({ orders }) => orders.some(isAsked));
    const order = account?.orders.find(isAsked);
    if (!account || !order) return c.json({ message: 'This order does not exist.' }, 404);
    if (outcome && outcomes.includes(outcome)) {
      store.change(account.mobileNumber, () => closeOrder(account, order, outcome));
    }
    const { payee, account: number, amount, isDone = false } = order;
    return c.json({ payee, number, amount, isDone });
  });
  return app;
}

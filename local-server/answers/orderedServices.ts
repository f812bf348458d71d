/*
 * Records services that a user orders and marks them as paid later. Ordering returns an ID, and
 * the payment has to name that ID together with the service's type.
 */
import { type Context, refuse, requireUser } from '../context';

interface Ordered {
  id: number;
  userId: number;
  type: number;
  isPaid?: boolean;
}

const createOrders = (): Ordered[] => [];

/** Transaction types of the services that are ordered first and then paid for. */
export const orderedServices = { photography: 45, virtualTour: 46, conveyance: 47 } as const;

export function orderService(context: Context, service: keyof typeof orderedServices) {
  const { user_id } = requireUser(context);
  const orders = context.world.keep(createOrders);
  // Orders are only ever added, so the length gives a new ID each time: 900, then 901.
  const order: Ordered = { id: 900 + orders.length, userId: user_id, type: orderedServices[service] };
  orders.push(order);
  return order;
}

export function payOrder(context: Context, { type, request_id }: Record<string, unknown>) {
  const { user_id } = requireUser(context);
  // The payload is untyped, so ID and type are converted before comparing. Another user's order is
  // treated as not found.
  const order = context.world
    .keep(createOrders)
    .find((one) => one.id === Number(request_id) && one.userId === user_id && one.type === Number(type));
  // A second payment for the same order is refused too.
  if (!order || order.isPaid) {
    throw refuse(context, 'لا يوجد طلب بانتظار السداد', 'There is nothing to pay for');
  }
  order.isPaid = true;
}

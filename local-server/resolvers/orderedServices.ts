/*
 * Keeps orders for services that are paid for after they are ordered. `orderService` adds an
 * unpaid order to a list held by the world, and `payServiceOrder` later finds it there and marks
 * it as paid.
 */
import { type Context, localizedError, requireUser } from '../context';

interface ServiceOrder {
  id: number;
  userId: number;
  type: number;
  isPaid?: boolean;
}

/**
 * Both functions pass this same factory to `getOrCreate`, which is how they reach one list.
 */
const createOrders = (): ServiceOrder[] => [];

/** Transaction types of services that are ordered first and paid for later. */
export const serviceTransactionTypes = { photography: 45, virtualTour: 46, conveyance: 47 } as const;

export function orderService(context: Context, service: keyof typeof serviceTransactionTypes) {
  const { user_id } = requireUser(context);
  const orders = context.world.getOrCreate(createOrders);
  // Ids follow the list length: 900 for the first order, 901 for the second. Removing orders would
  // make ids repeat.
  const order: ServiceOrder = {
    id: 900 + orders.length,
    userId: user_id,
    type: serviceTransactionTypes[service],
  };
  orders.push(order);
  return order;
}

export function payServiceOrder(context: Context, { type, request_id }: Record<string, unknown>) {
  const { user_id } = requireUser(context);
  const order = context.world
    .getOrCreate(createOrders)
    .find(
      (order) => order.id === Number(request_id) && order.userId === user_id && order.type === Number(type),
    );
  // A wrong id, another user's order, a different type and a second payment all end in this same
  // error.
  if (!order || order.isPaid) {
    throw localizedError(context, 'لا يوجد طلب بانتظار السداد', 'There is nothing to pay for');
  }
  order.isPaid = true;
}

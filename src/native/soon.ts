const MOMENT = 1000;

/**
 * The phone's answer, or nothing if it takes more than a moment. A share sheet covers the app by then, and iPhones never
 * answer when the customer breaks off what they chose in it, such as "Print".
 */
export const soon = <Value>(answer: Promise<Value>) =>
  Promise.race([answer, new Promise<undefined>((resolve) => setTimeout(resolve, MOMENT))]);

/** The legal texts of the content service, by key: headline and text. */
export const legal: Record<string, [headline: string, copy: string]> = {
  'short-terms-and-conditions': [
    'The short version',
    `You pay for a month at a time. A month is 30 days. Your plan renews each month until you pause or cancel it.
We plant a tree for every month that you stay.
You can change, pause or cancel your plan in the app at any time. To avoid the next payment, pause or cancel before the day of your renewal.
You may need to verify your identity before you activate your SIM, as the law requires.`,
  ],
  'terms-and-conditions': [
    'Terms and conditions',
    `# 1. Your subscription
You pay for a month at a time. A month is 30 days, and the first one begins when your service is activated. Your subscription renews by itself, and we charge your payment method on the day of the renewal.
# 2. Fair Use Policy
The service is for your personal use in a phone. Calls and texts to Australian standard numbers are included; *premium numbers are not*.
# 3. Unused data
What is left of your plan's data at the end of the month goes to your data bank, and so do data packs. Both stay there until you need them.
# 4. Changing, pausing and cancelling
You can change, pause or cancel your plan in the app at any time. A pause or cancellation takes effect at the end of the month you have paid for; we don't refund part of a month. To avoid the next payment, pause or cancel before the day of your renewal.
# 5. If a payment fails
You see it in the app, where you can pay or change your payment method. If the renewal stays unpaid, your plan ends. You can start it again at any time.`,
  ],
  'critical-information-summary': [
    'Critical information summary',
    `# The plan
A month-to-month SIM-only plan with no lock-in contract. The minimum monthly charge is $25 for 20GB, $40 for 50GB and $64.90 for unlimited data. A month is 30 days.
# What is included
- Data as shown on your plan, for use in Australia
- Unlimited standard calls and texts in Australia
- On the 20GB and 50GB plans, a data bank that keeps what you don't use
# What is not included
Calls to other countries and roaming need an add-on.
# Help and complaints
Chat to us in the app. If we can't settle a complaint, you can contact the Telecommunications Industry Ombudsman.`,
  ],
  'privacy-policy': [
    'Privacy policy',
    `# What we collect
- Your name, date of birth, address and contact details
- Your payment details, and what you buy
- Your ID, until it has been checked
- How you found the app, such as through an ad or a friend's link
- How you use the app and your service
# Why
To run your service and charge you for it, to verify your identity as the law requires, to make the app better, and for marketing: we send you news and offers.
# Your choices
You choose in *Settings*, under *Marketing Preferences*, whether we may send you marketing by email, SMS or push notification. You can ask us for a copy of what we hold about you.`,
  ],
  'about-tarvel': [
    'About tarvel',
    `tarvel is a mobile plan that plants trees. For every month that you are with us, we plant one more tree where forests are being restored.
There are no lock-in contracts and no paper: you run everything in the app.`,
  ],
  'portin-terms': [
    'Bringing your number',
    `By starting the switch you confirm that the number is yours, or that its owner has agreed.
- Your previous provider ends your old service once the number has moved
- You may still owe your previous provider for that service
- Most numbers move within 2 hours of the start of the switch`,
  ],
  'referral-terms': [
    'Refer a friend',
    `You and your friend each get a credit once your friend has an active plan and has used your code.
The credit pays for your next renewal, or for what you add before then. It can't be paid out.`,
  ],
  speed: [
    'Data speed',
    `All plans run on our full 5G network, at up to 250Mbps.
On the 20GB and 50GB plans, your speed goes down to 1.5Mbps once you have used your plan's data and your data bank: enough for music, maps and messages. The unlimited plan stays fast.`,
  ],
};

/** An e-mail address that only its owner recognises: "a**@demo.example". */
export function maskEmail(email: string) {
  const [name, domain = ''] = email.split('@');
  return name && `${name[0]}${'*'.repeat(name.length - 1)}@${domain}`;
}

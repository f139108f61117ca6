/** The identity check. */
export const verifyId = {
  // SetupPage
  VIDS_Title: 'Verify your identity',
  VIDS_Subtitle:
    '<b>You must complete an identity check before you can activate your SIM</b>\n\nIdentity checks are a legal requirement and protect you from identity theft.\n\nWe take your privacy seriously. All your personal information is transmitted securely and used only to complete your ID check. We do not store it.',
  VIDS_PrimaryButton: 'Continue',

  // ChooseIdTypePage
  CIDT_Title: 'Choose your ID type',
  CIDT_Subtitle: 'Please choose one of the following IDs to verify your identity.',
  CIDT_UploadText:
    'If you have no remaining attempts left with your ID type, please upload a photo of your ID for manual review.',
  CIDT_UploadButton: 'Upload ID',
  CIDT_UploadOr: 'or',
  CIDT_HelpText: 'Still having trouble verifying your ID?',
  CIDT_HelpButton: 'Chat to us',

  // DriversLicenceStack
  DL_NavTitle: "Australian Driver's Licence",

  // Licence: ChooseStatePage
  DLSP_Title: 'Choose your licence',
  DLSP_Subtitle: 'Choose the state or territory in which your licence has been issued.',
  DLSP_NextButton: 'Next',
  DLSP_EmptyMessage: 'Please choose your licence state or territory',
  DLSP_Placeholder: 'Choose your state or territory',
  DLSP_OptionsTitle: 'Select your licence state or territory',

  // Licence: LicenceNumberPage
  DLLDP_Title: 'Enter your licence details',
  DLLDP_Subtitle: 'Please provide the details of your licence as shown on the front of your card.',
  DLLDP_NextButton: 'Next',
  DLLDP_EmptyMessage: 'Please enter your licence number',
  DLLDP_InvalidMessage: 'Please enter your licence number',
  DLLDP_Placeholder: 'Licence number',

  // Licence: CardNumberPage
  DLCNP_Title: 'Enter your licence details',
  DLCNP_Subtitle: 'Please provide the details of your licence as shown on the {{side}} of your card.',
  DLCNP_NextButton: 'Next',
  DLCNP_EmptyMessage: 'Please enter your card number',
  DLCNP_InvalidMessage: 'Please enter your card number',
  DLCNP_Placeholder: 'Card number',

  // Licence and foreign passport: NamePage
  DLNP_Title: 'Confirm your name',
  DLNP_Subtitle: "Ensure that your name is entered exactly as it's shown on your ID.",
  DLNP_NextButton: 'Next',
  DLNP_ConsentLabel:
    'By clicking Next I confirm that my account information details will be updated to match the details shown above.',

  // Licence: first name
  DLFNP_EmptyMessage: 'Please enter your first name',
  DLFNP_InvalidMessage: 'Please enter your first name',
  DLFNP_Label: 'First name',
  DLFNP_Placeholder: 'First name',

  // Licence: middle name
  DLMNP_EmptyMessage: 'Please fill in your middle name',
  DLMNP_InvalidMessage: 'Please fill in your middle name',
  DLMNP_Label: 'Middle name (if shown on licence)',
  DLMNP_Placeholder: 'If shown on licence',

  // Licence: last name
  DLLNP_EmptyMessage: 'Please enter your last name',
  DLLNP_InvalidMessage: 'Please enter your last name',
  DLLNP_Placeholder: 'Last name',

  // Licence and foreign passport: DOBPage
  DLDOBP_Title: 'Enter your date of birth',
  DLDOBP_Subtitle: 'Enter your date of birth exactly as shown on your ID.',
  DLDOBP_NextButton: 'Next',

  // Licence: ReviewPage. The consent is that of every document
  DLRP_Title: 'Check your details',
  DLRP_Subtitle: 'Confirm that these details match those shown on your card before verifying your ID.',
  DLRP_NextButton: 'Verify ID',
  DLRP_EditButton: 'Edit',
  DLRP_ConsentLabel:
    "I consent to my personal information being collected and used for identity verification. I am authorised to provide these details and acknowledge that they will be matched to information held by the ID issuer, official Government record holder or Brenvo Telecom's identification partners.",

  // MedicareStack
  MC_NavTitle: 'Australian Medicare Card',

  // Medicare: ChooseCardPage
  MCCCP_Title: 'Choose your card',
  MCCCP_Subtitle: 'Choose the type of Medicare card that you hold.',

  // Medicare: CardNumberPage
  MCCDP_Title: 'Enter your card details',
  MCCDP_Subtitle: 'Enter your card number and expiry date.',
  MCCDP_NextButton: 'Next',

  // Medicare: card number
  MCCDPCN_EmptyMessage: 'Please enter your card number',
  MCCDPCN_InvalidMessage: 'Please enter your card number',
  MCCDPCN_Placeholder: 'Card number',

  // Medicare: card expiry
  MCCDPCE_EmptyMessage: 'Please enter your card expiry',
  MCCDPCE_InvalidMessage: 'Please enter your card expiry',
  MCCDPCE_Placeholder: 'Card expiry (DD/MM/YY)',
  MCCDPCE_Green_Placeholder: 'Card expiry (MM/YYYY)',

  // Medicare: NamePage
  MCN_Title: 'Enter your name',
  MCN_Subtitle: 'Enter your name exactly as shown on your card, and the reference number directly before your name.',
  MCN_NextButton: 'Next',

  // Medicare: name on the card
  MCNN_EmptyMessage: 'Please enter your name from your card',
  MCNN_InvalidMessage: 'Please enter your name from your card',
  MCNN_Placeholder: 'Your name on the card',

  // Medicare: reference number
  MCNRN_EmptyMessage: 'Please enter your reference number',
  MCNRN_InvalidMessage: 'Please enter your reference number',
  MCNRN_Placeholder: 'Your reference number',

  // PassportStack
  AP_NavTitle: 'Australian Passport',

  // Passport: DocumentNumberPage
  APDN_Title: 'Enter your document number',
  APDN_Subtitle: 'Enter the document number exactly as shown on your passport.',
  APDN_NextButton: 'Next',
  APDN_EmptyMessage: 'Please enter your document number',
  APDN_InvalidMessage: 'Please enter your document number',
  APDN_Placeholder: 'Document number',

  // Passport and foreign passport: NamePage
  APNP_Title: 'Confirm your name',
  APNP_Subtitle: "Ensure that your name is entered exactly as it's shown on your ID.",
  APNP_NextButton: 'Next',

  // Passport: first name
  APNPFN_EmptyMessage: 'Please enter your first name',
  APNPFN_InvalidMessage: 'Please enter your first name',
  APNPFN_Placeholder: 'First name',

  // Passport: middle name
  APNPMN_EmptyMessage: '',
  APNPMN_InvalidMessage: '',
  APNPMN_Label: 'Middle name (if shown on passport)',
  APNPMN_Placeholder: 'If shown on passport',

  // Passport: last name
  APNPLN_EmptyMessage: 'Please enter your last name',
  APNPLN_InvalidMessage: 'Please enter your last name',
  APNPLN_Placeholder: 'Last name',

  // Passport: DOBPage
  APDOB_Title: 'Enter your date of birth',
  APDOB_Subtitle: 'Enter your date of birth exactly as shown on your ID.',
  APDOB_NextButton: 'Next',
  APDOB_EmptyMessage: 'Please enter your date of birth',
  APDOB_InvalidMessage: 'Please enter your date of birth',
  APDOB_Label: 'Date of birth',
  APDOB_Placeholder: 'DD/MM/YYYY',

  // Passport and foreign passport: ReviewPage
  APRP_Title: 'Check your details',
  APRP_Subtitle: 'Confirm that these details match those shown on your passport before verifying your ID.',
  APRP_NextButton: 'Verify ID',

  // ForeignPassportStack
  FP_NavTitle: 'Foreign Passport',

  // Foreign passport: DocumentDetailsPage
  FPDD_Title: 'Enter your details',
  FPDD_Subtitle:
    'These details will need to match your passport. You will need to enter Australia before you complete this Australian Visa ID verification.',
  FPDD_NextButton: 'Next',

  // Foreign passport: country of issue
  FPDDCOI_InvalidMessage: 'Please choose your country of issue',
  FPDDCOI_Placeholder: 'Country of issue',

  // Foreign passport: document number
  FPDDDN_EmptyMessage: 'Please enter your document number',
  FPDDDN_InvalidMessage: 'Please enter your document number',
  FPDDDN_Placeholder: 'Document number',
  FPDDDN_OptionsTitle: 'Select your country of issue',

  // Foreign passport: first name
  FPNPFN_EmptyMessage: 'Please enter your first name',
  FPNPFN_InvalidMessage: 'Please enter your first name',
  FPNPFN_Placeholder: 'First name',

  // Foreign passport: middle name
  FPNPMN_EmptyMessage: '',
  FPNPMN_InvalidMessage: '',
  FPNPMN_Label: 'Middle name (if shown on passport)',
  FPNPMN_Placeholder: 'If shown on passport',

  // Foreign passport: last name
  FPNPLN_EmptyMessage: 'Please enter your last name',
  FPNPLN_InvalidMessage: 'Please enter your last name',
  FPNPLN_Placeholder: 'Last name',

  // Foreign passport: DOBPage
  FPDOB_Title: 'Enter your date of birth',
  FPDOB_Subtitle: 'Enter your date of birth exactly as shown on your ID.',

  // VerifyingPage: under way
  VIDVP_Title: 'Verifying your ID...',
  VIDVP_Subtitle: 'It might take a few seconds\nPlease wait...',

  // VerifyingPage: verified
  VIDSP_Title: 'Your identity is verified',
  VIDSP_Subtitle: 'You can now proceed to the next step of your SIM activation process.',
  VIDSP_NextButton: 'Go to your account',

  // VerifyingPage: failed
  VIDFP_Title: 'Your identity check failed',
  VIDFP_Subtitle:
    'The information you submitted failed to match your official data.\n\nWe recommend that you try again, paying special attention to:\n',
  VIDFP_NextButton: 'Try again',
  VIDFP_Actions:
    '• Correct spelling of your first and last names\n\n• Ensure all details, including dates and document numbers, match those shown on your ID.',

  // VerifyingPage: no attempts left
  VIDLOP_Title: 'Your identity check failed',
  VIDLOP_Subtitle:
    'Unfortunately, you have exceeded attempts of submitting your ID.\nPlease reach out to us on live chat for help.',
  VIDLOP_NextButton: 'Close',

  // VerifyingPage: under review by staff
  VIDPP_Title: 'Your ID is being reviewed',
  VIDPP_Subtitle:
    'It may take up to two business days for our team to check your ID.\n\nWe will send you an email notifying you of the outcome.',
  VIDPP_NextButton: 'Close',

  // VerifyIdErrorModalPage: took too long
  VIDTOP_Title: 'Your identity check timed out.',
  VIDTOP_Subtitle:
    'For some reason, there is a delay in verifying your identity.\n\nTry again, or reach out to us on live chat.',
  VIDTOP_NextButton: 'Try again',

  // VerifyIdErrorModalPage: any other error
  VIGE_Title: 'An error has occurred',
  VIGE_Subtitle: 'Please try again later.',

  // Photo: ChooseDocumentTypePage
  MUCYTOIP_Title: 'Upload your ID',
  MUCYTOIP_Subtitle:
    'Upload a photograph of your chosen ID so that our customer support team can  manually verify your identity. You can use the same ID that you have previously attempted to verify.\n\nYour ID information will be stored securely while the check is carried out and deleted once the check is completed.\n\nIt may take up to two business days for your ID check to be completed by our team. You will receive an  email notifying you of the outcome.',
  MUCYTOIP_ChoiceTitle: 'Choose your ID type',
  MUCYTOIP_NextButton: 'Photograph your ID',

  // Photo: TakePhotoPage
  MUTPP_Title: 'Photograph your ID',
  MUTPP_Subtitle: 'Please make sure that your entire ID is visible and well lit when you take the photo.',
  MUTPP_NoPermission: 'Please accept camera permissions\nin <b>tarvel Settings</b>.',
  MUTPP_ManualButton: 'Take Photo',

  // Photo: ConfirmPhotoPage
  MUCPP_Title: 'Upload your photo',
  MUCPP_Subtitle:
    'If the photo shows your entire ID and is easy to read, continue to upload your ID. To take a new photo, click the back button above.',
  MUCPP_NextButton: 'Upload your ID',
  MUCPP_Consent:
    'I agree that the above information will be shared with and checked by the Issuer or Official Record Holder',

  // Photo: ManualUploadVerifyingPage, under way
  MUVIPP_Title: 'Uploading your ID...',
  MUVIPP_Subtitle: 'It might take a few seconds.\nPlease wait...',

  // Photo: ManualUploadVerifyingPage, uploaded
  MUVSP_Title: 'Your ID has been uploaded',
  MUVSP_Subtitle:
    'It may take up to two business days for our team to check your ID. We will send you an email notifying you of the outcome.',
  MUVSP_NextButton: 'Close',

  // Photo: ManualUploadVerifyingPage, failed
  MUVFP_Title: 'Your ID upload failed',
  MUVFP_Subtitle: 'For some reason, your ID upload failed.\n\nTry again, or reach out to us on live chat.',
  MUVFP_PrimaryButton: 'Try again',

  // Photo: ManualUploadVerifyingPage, rejected
  MUVRP_Title: 'Your identity check was rejected',
  MUVRP_Subtitle:
    "Unfortunately, you won't be able to submit your ID again or proceed with the activation of your SIM.\n\nYou’ll automatically be refunded any sign up costs for this account.",
};

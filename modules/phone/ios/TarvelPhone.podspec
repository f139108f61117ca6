Pod::Spec.new do |s|
  s.name           = 'TarvelPhone'
  s.version        = '1.0.0'
  s.summary        = 'What the app needs of the phone and finds in no package'
  s.author         = 'Tarvel'
  s.homepage       = 'https://tarvel.example'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true
  s.source_files   = '**/*.swift'

  s.dependency 'ExpoModulesCore'
  s.dependency 'Braintree/DataCollector', '~> 7.13'
  s.dependency 'Braintree/PayPal', '~> 7.13'
end

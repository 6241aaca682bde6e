Pod::Spec.new do |s|
  s.name             = 'PhoneSystem'
  s.version          = '1.0.0'
  s.summary          = 'What the app needs of the phone and no library offers.'
  s.author           = 'Sellvane'
  s.homepage         = 'https://sellvane.com'
  s.platforms        = { :ios => '16.4' }
  s.swift_version    = '5.9'
  s.source           = { git: '' }
  s.static_framework = true
  s.source_files     = '*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }

  s.dependency 'ExpoModulesCore'
end

Pod::Spec.new do |s|
  s.name           = 'NetworkAddresses'
  s.version        = '1.0.0'
  s.summary        = 'The addresses that this phone has on all its networks.'
  s.author         = 'Vantiro'
  s.homepage       = 'https://vantiro.example'
  s.license        = 'UNLICENSED'
  s.platforms      = { :ios => '16.4' }
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = '**/*.swift'
end

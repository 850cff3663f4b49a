import ExpoModulesCore

/// The addresses that this phone has on all its networks, mobile data included.
public class NetworkAddressesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("NetworkAddresses")

    AsyncFunction("list") { () -> [String] in
      var first: UnsafeMutablePointer<ifaddrs>?
      guard getifaddrs(&first) == 0 else {
        return []
      }
      defer {
        freeifaddrs(first)
      }

      var addresses: [String] = []
      var next = first
      while let network = next?.pointee {
        next = network.ifa_next
        let flags = Int32(bitPattern: network.ifa_flags)
        guard let address = network.ifa_addr, flags & IFF_UP != 0, flags & IFF_LOOPBACK == 0 else {
          continue
        }
        let family = Int32(address.pointee.sa_family)
        guard family == AF_INET || family == AF_INET6 else {
          continue
        }
        var host = [CChar](repeating: 0, count: Int(NI_MAXHOST))
        let length = socklen_t(address.pointee.sa_len)
        if getnameinfo(address, length, &host, socklen_t(host.count), nil, 0, NI_NUMERICHOST) == 0 {
          addresses.append(String(String(cString: host).prefix { $0 != "%" }))
        }
      }
      return addresses
    }
  }
}

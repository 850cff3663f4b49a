package com.vantiro.addresses

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.net.NetworkInterface
import java.util.Collections

/** The addresses that this phone has on all its networks, mobile data included. */
class NetworkAddressesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("NetworkAddresses")

    AsyncFunction("list") {
      val addresses = mutableListOf<String>()
      for (network in Collections.list(NetworkInterface.getNetworkInterfaces())) {
        if (!network.isUp || network.isLoopback) continue
        for (address in Collections.list(network.inetAddresses)) {
          address.hostAddress?.let { addresses.add(it.substringBefore('%')) }
        }
      }
      return@AsyncFunction addresses
    }
  }
}

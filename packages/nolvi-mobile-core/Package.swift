// swift-tools-version: 5.9
import PackageDescription

// The name is the one that Capacitor makes of this package's.
let package = Package(
    name: "NolviMobileCore",
    platforms: [.iOS(.v15)],
    products: [
        .library(name: "NolviMobileCore", targets: ["NolviMobileCore"])
    ],
    dependencies: [
        .package(url: "https://github.com/ionic-team/capacitor-swift-pm.git", from: "8.0.0"),
        .package(url: "https://github.com/DataDog/dd-sdk-ios.git", exact: "3.16.0")
    ],
    targets: [
        .target(
            name: "NolviMobileCore",
            dependencies: [
                .product(name: "Capacitor", package: "capacitor-swift-pm"),
                .product(name: "Cordova", package: "capacitor-swift-pm"),
                .product(name: "DatadogCore", package: "dd-sdk-ios"),
                .product(name: "DatadogRUM", package: "dd-sdk-ios"),
                .product(name: "DatadogCrashReporting", package: "dd-sdk-ios")
            ],
            path: "ios/Sources/NolviMobileCore")
    ]
)

namespace VEM.Platform;

/// <summary>One of the platform's pages. Its template is built in, so it works before any download.</summary>
public sealed class PlatformPagePresenter() : PopupWebViewPresenter("Prefab/Common/KavNavigation/PlatformPage");

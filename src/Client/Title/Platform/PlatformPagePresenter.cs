namespace VEM.Title;

/// <summary>One of the platform's pages. It needs nothing that is downloaded.</summary>
public sealed class PlatformPagePresenter() : PopupWebViewPresenter("Prefab/Common/KavNavigation/PlatformPage");

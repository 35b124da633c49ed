namespace VEM.Core;

/// <summary>What the publishing platform has issued for this game. The key and the secret are never logged or shown.</summary>
public sealed record PlatformSettings
{
    /// <summary>Six digits.</summary>
    public string AppId { get; init; } = "";
    public string ConsumerKey { get; init; } = "";
    public string ConsumerSecret { get; init; } = "";
    public string GameName { get; init; } = "pelloran-product-androidr";

    /// <summary>Names the key with which the platform signs its answers.</summary>
    public string OauthSignaturePublicKey { get; init; } = "";
    public MarketingEventIds MarketingEvents { get; init; } = new();

    /// <summary>The game's page in the platform's store, by rating.</summary>
    public string StorePage { get; init; } = "";
    public string AdultStorePage { get; init; } = "";

    /// <summary>The notice on commercial transactions, by rating, and the one that a product's popup links to.</summary>
    /// <remarks>Without an address the game server's own page is shown.</remarks>
    public string CommercePage { get; init; } = "";
    public string AdultCommercePage { get; init; } = "";
    public string LawPage { get; init; } = "";

    // A record would otherwise write out its members.
    public override string ToString() => $"{nameof(PlatformSettings)} of {GameName}";
}

/// <summary>The platform's numbers for what it counts.</summary>
public sealed record MarketingEventIds
{
    public int[] FirstBoot { get; init; } = [];
    public int[] Boot { get; init; } = [];
    public int[] Signup { get; init; } = [];
    public int[] Login { get; init; } = [];
    public int[] Spend { get; init; } = [];
}

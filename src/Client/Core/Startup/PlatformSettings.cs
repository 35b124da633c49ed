namespace VEM.Core;

/// <summary>The values that the publishing platform has issued for this game. The key and the secret are never logged or shown.</summary>
public sealed record PlatformSettings
{
    /// <summary>The game's id on the platform: six digits.</summary>
    public string AppId { get; init; } = "";
    public string ConsumerKey { get; init; } = "";
    public string ConsumerSecret { get; init; } = "";
    public string GameName { get; init; } = "pelloran-product-androidr";

    /// <summary>The name of the key with which the platform signs its answers.</summary>
    public string OauthSignaturePublicKey { get; init; } = "";
    public MarketingEventIds MarketingEvents { get; init; } = new();

    /// <summary>The address of the game's page in the platform's store. The adult rating has its own.</summary>
    public string StorePage { get; init; } = "";
    public string AdultStorePage { get; init; } = "";

    /// <summary>The address of the legal notice on commercial transactions.</summary>
    /// <remarks>If this address is empty, a page of the game server is shown.</remarks>
    public string CommercePage { get; init; } = "";
    public string AdultCommercePage { get; init; } = "";

    /// <summary>The address of the legal notice to which products link.</summary>
    public string LawPage { get; init; } = "";

    // The record's own `ToString` would include the secret.
    public override string ToString() => $"{nameof(PlatformSettings)} of {GameName}";
}

/// <summary>The ids under which the platform counts events, such as the first start of the game.</summary>
public sealed record MarketingEventIds
{
    public int[] FirstBoot { get; init; } = [];
    public int[] Boot { get; init; } = [];
    public int[] Signup { get; init; } = [];
    public int[] Login { get; init; } = [];
    public int[] Spend { get; init; } = [];
}

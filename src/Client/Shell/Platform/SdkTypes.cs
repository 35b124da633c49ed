namespace VEM.Platform;

/// <summary>The pages of the platform.</summary>
public enum Menu
{
    KavGamesStore = 0,
    Settings = 2,
    MyGame = 3,
    Community = 4,
    Terms = 5,
    Inquiry = 6,
    Annonucement = 7,
    KavAccountPage = 8,
    ApplicationUpdate = 9,
}

public enum InitializeResult
{
    None = 0,
    Success = 1,
    Error = 2,
    IsAlreadyInitialized = 3,
}

public sealed record KavError(string Message);

public sealed record InitializeData(InitializeResult Status, KavError? Error = null);

public sealed record SdkResult(bool IsSuccess, bool IsInitialized = true);

/// <summary>The settings with which the platform's software is started.</summary>
public sealed record KavGamesStoreSdkSettings
{
    public required string AppId { get; init; }
    public required string ConsumerKey { get; init; }
    public required string ConsumerSecret { get; init; }
    public required string Environment { get; init; }
    public required string DevelopmentMode { get; init; }
    public required string GameName { get; init; }
    public required string OauthSignaturePublicKey { get; init; }
    public int WebViewTimeoutMillis { get; init; }
    public MarketingEventIds MarketingEventIds { get; init; } = new();

    // The record's own `ToString` would include the secret.
    public override string ToString() => $"{nameof(KavGamesStoreSdkSettings)} of {GameName}";
}

/// <summary>A request for information about a person on the platform.</summary>
public sealed record PeopleParameter
{
    /// <summary>The person's id, or <c>@me</c> for the player.</summary>
    public required string Guid { get; init; }
    public required string Selector { get; init; }
    public IReadOnlyList<string> Fields { get; init; } = [];
    public int Count { get; init; } = 1;
}

/// <param name="Id">The platform's id of the person, as a decimal number.</param>
public sealed record KavPerson(string Id, string Nickname);

public sealed record KavPeopleResult(IReadOnlyList<KavPerson> Items, KavError? Error = null);

/// <summary>A request to check a text that a player has written, before others see it.</summary>
public sealed record InspectionParameter
{
    public required string AppId { get; init; }
    public required string Method { get; init; }
    public string TextId { get; init; } = "";
    public required string Text { get; init; }
}

/// <param name="TextId">The platform's id of the text, as a decimal number.</param>
public sealed record KavInspectedText(string TextId, string Data);

public sealed record KavInspectionResult(IReadOnlyList<KavInspectedText> Entries, KavError? Error = null);

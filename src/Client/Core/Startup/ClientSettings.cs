using System.Text.Json;

namespace VEM.Core;

/// <summary>What differs between places where the game is played: addresses, and what the client and its server share.</summary>
public sealed record ClientSettings
{
    /// <summary>The settings of this run; the program sets them before the game starts.</summary>
    public static ClientSettings Current { get; set; } = new();

    /// <summary>
    /// Completes when the settings can be used: a local server starts at the same time as the client. Call it before each sign-in; a failed
    /// start is tried again.
    /// </summary>
    public static Func<Task> Connect { get; set; } = () => Task.CompletedTask;

    /// <summary>Reads the settings for a server elsewhere from a JSON file.</summary>
    public static ClientSettings Read(string file) =>
        JsonSerializer.Deserialize<ClientSettings>(File.ReadAllText(file), new JsonSerializerOptions { PropertyNameCaseInsensitive = true })
        ?? throw new InvalidDataException($"{file} holds no settings.");

    /// <summary>The game server's address; a <c>{0}</c> in it takes the rating's letter.</summary>
    public string BaseUrl { get; init; } = "";
    public string ServerAddress => BaseUrl.Replace("{0}", RatingLetter);

    /// <summary>Masks requests, and answers at first.</summary>
    public string RequestMask { get; init; } = "";

    /// <summary>Masks some answers.</summary>
    public string AnswerMask { get; init; } = "";
    public string ContentAddress { get; init; } = "";
    public string ContentPassword { get; init; } = "";

    /// <summary>The letter that stands for the rating in <see cref="BaseUrl"/>.</summary>
    public string RatingLetter { get; init; } = "g";
    public GameRatingType Rating { get; init; } = GameRatingType.general;
    public PlatformSettings Platform { get; init; } = new();

    /// <summary>Offers the draw of named characters; only builds with the development tools heed it.</summary>
    public bool AllowsDebugDraw { get; init; }
}

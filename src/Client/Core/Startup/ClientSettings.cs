using System.Text.Json;

namespace VEM.Core;

/// <summary>The settings that depend on the server and on where the game was published: addresses, keys and the rating.</summary>
public sealed record ClientSettings
{
    /// <summary>The settings of this run. The program sets them before the game starts.</summary>
    public static ClientSettings Current { get; set; } = new();

    /// <summary>
    /// Waits until the settings are complete: a local server starts at the same time as the client. Call it before each sign-in. If the
    /// server could not be started, this tries again.
    /// </summary>
    public static Func<Task> Connect { get; set; } = () => Task.CompletedTask;

    /// <summary>Reads the settings for a remote server from a JSON file.</summary>
    public static ClientSettings Read(string file) =>
        JsonSerializer.Deserialize<ClientSettings>(File.ReadAllText(file), new JsonSerializerOptions { PropertyNameCaseInsensitive = true })
        ?? throw new InvalidDataException($"{file} holds no settings.");

    /// <summary>The address of the game server. <c>{0}</c> stands for the letter of the rating.</summary>
    public string BaseUrl { get; init; } = "";
    public string ServerAddress => BaseUrl.Replace("{0}", RatingLetter);

    /// <summary>The key that masks requests, and usually also the server's answers.</summary>
    public string RequestMask { get; init; } = "";

    /// <summary>The key that masks the server's other answers.</summary>
    public string AnswerMask { get; init; } = "";
    public string ContentAddress { get; init; } = "";
    public string ContentPassword { get; init; } = "";

    /// <summary>The letter that replaces <c>{0}</c> in <see cref="BaseUrl"/>.</summary>
    public string RatingLetter { get; init; } = "g";
    public GameRatingType Rating { get; init; } = GameRatingType.general;
    public PlatformSettings Platform { get; init; } = new();

    /// <summary>
    /// Whether testers can choose which characters they get from the gacha. Only builds with the development tools support it.
    /// </summary>
    public bool AllowsDebugDraw { get; init; }
}

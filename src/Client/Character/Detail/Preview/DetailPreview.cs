namespace VEM.Character;

/// <summary>Where the server is asked for a character who is not the player's. A sister is always asked for as a reward.</summary>
public enum PreviewSource
{
    Reward,
    QuestReward,
    Shop,

    /// <summary>All pick-ups of the gacha with that id.</summary>
    Gacha,

    /// <summary>The character whom a friend lends.</summary>
    Friend,

    /// <summary>The character whom the owner of a profile lends.</summary>
    Profile,
}

/// <summary>Whom a detail is to show that the player may not own, and where its back button leads.</summary>
/// <param name="Back">Switches the host to another sub-screen, under a black cover. Null goes back one screen.</param>
public sealed record DetailPreview(PreviewSource Source, int Id = 0, Action? Back = null)
{
    /// <summary>The player who lends her.</summary>
    public string OpenId { get; init; } = "";

    public bool IsLent => Source is PreviewSource.Friend or PreviewSource.Profile;
}

/// <summary>The model of a scene that has such a detail as a sub-screen.</summary>
public interface IPreviewHost
{
    /// <summary>It is read when the sub-screen opens.</summary>
    DetailPreview Preview { get; }
}

namespace VEM.Character;

/// <summary>
/// Why a character is shown who isn't the player's. It decides which endpoint returns her data. (Sisters always come from the endpoint for
/// rewards.)
/// </summary>
public enum PreviewSource
{
    Reward,
    QuestReward,
    Shop,

    /// <summary>Shows all pick-up characters of the gacha with that id.</summary>
    Gacha,

    /// <summary>The character that a friend lends.</summary>
    Friend,

    /// <summary>The character that the owner of a profile lends.</summary>
    Profile,
}

/// <summary>Which character or sister a detail shows that the player may not own, and where its back button leads.</summary>
/// <param name="Back">
/// Called by the back button, while the screen is black, to switch the scene to another sub-screen. If null, the button returns to the
/// previous screen.
/// </param>
public sealed record DetailPreview(PreviewSource Source, int Id = 0, Action? Back = null)
{
    /// <summary>The public id of the player who lends the character.</summary>
    public string OpenId { get; init; } = "";

    public bool IsLent => Source is PreviewSource.Friend or PreviewSource.Profile;
}

/// <summary>The model of a scene that has the detail of a character or sister whom the player may not own as a sub-screen.</summary>
public interface IPreviewHost
{
    /// <summary>What the detail shows. It is read when the sub-screen opens.</summary>
    DetailPreview Preview { get; }
}

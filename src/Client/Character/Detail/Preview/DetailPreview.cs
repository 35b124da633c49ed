namespace VEM.Character;

/// <summary>
/// Where a previewed character comes from. This decides which endpoint returns her data. (Sisters always come from the endpoint for
/// rewards.)
/// </summary>
public enum PreviewSource
{
    Reward,
    QuestReward,
    Shop,

    /// <summary>All pick-up characters of a gacha. The preview's id is the gacha's id.</summary>
    Gacha,

    /// <summary>The character that a friend lends.</summary>
    Friend,

    /// <summary>The character that the owner of a profile lends.</summary>
    Profile,
}

/// <summary>The character or sister that a preview shows, and where its back button leads. The player needn't own her.</summary>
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

/// <summary>The model of a scene that can preview characters or sisters on a sub-screen. The player needn't own them.</summary>
public interface IPreviewHost
{
    /// <summary>What the sub-screen shows. It is read when the sub-screen opens.</summary>
    DetailPreview Preview { get; }
}

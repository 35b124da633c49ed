namespace VEM.PictureBook;

/// <summary>A voice or an animation in the profile of a character.</summary>
/// <param name="index">The index of the voice or animation in the character's data. Taps report it.</param>
public sealed class PictureBookUnitProfileListItemModel(int index) : PlainListItemModel(index)
{
    public required string Text { get; init; }

    /// <summary>The text that tells how to unlock the voice or animation; null if it is unlocked.</summary>
    public required string? LockText { get; init; }
    public required bool IsNew { get; init; }
    public bool IsPlaying { get; set; }

    /// <summary>The id of the character in the animation.</summary>
    public int CharacterId { get; init; }
}

/// <summary>
/// The row of a voice or an animation. If it is locked, it shows the condition instead of the name, and doesn't react to taps.
/// </summary>
[FromTemplate]
public class PictureBookUnitProfileListItemView : ListItemViewBase<PictureBookUnitProfileListItemModel>
{
    VEMTextLabel m_Text = null!;
    SceneObject m_IsLocked = null!;
    VEMTextLabel m_LockText = null!;
    SceneObject m_NewIcon = null!;

    /// <summary>Covers the icon of a voice while it is playing.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? playing;

    public override bool GetAvailable() => !m_IsLocked.ActiveSelf;

    protected override void Draw(PictureBookUnitProfileListItemModel row)
    {
        m_Text.SetText(row.LockText is null ? row.Text : "");
        m_IsLocked.SetActive(row.LockText is not null);
        m_LockText.SetText(row.LockText ?? "");
        m_NewIcon.SetActive(row.IsNew);
        playing?.SetActive(row.IsPlaying);
    }
}

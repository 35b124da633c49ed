namespace VEM.PictureBook;

/// <summary>A voice or a direction.</summary>
/// <param name="index">Its place in the record's list, which its touches tell.</param>
public sealed class PictureBookUnitProfileListItemModel(int index) : PlainListItemModel(index)
{
    public required string Text { get; init; }

    /// <summary>What would open it; null when it is open.</summary>
    public required string? LockText { get; init; }
    public required bool IsNew { get; init; }
    public bool IsPlaying { get; set; }

    /// <summary>Whose direction it is.</summary>
    public int CharacterId { get; init; }
}

/// <summary>A voice or a direction. A locked one shows its condition in the place of its name, and reports no taps.</summary>
[FromTemplate]
public class PictureBookUnitProfileListItemView : ListItemViewBase<PictureBookUnitProfileListItemModel>
{
    VEMTextLabel m_Text = null!;
    SceneObject m_IsLocked = null!;
    VEMTextLabel m_LockText = null!;
    SceneObject m_NewIcon = null!;

    /// <summary>Lies over a voice's icon while it is heard.</summary>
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

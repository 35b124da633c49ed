namespace VEM.PictureBook;

/// <summary>A voice or a direction. A locked one shows its condition in the place of its name, and reports no taps.</summary>
public class PictureBookUnitProfileListItemView : ListItemViewBase<PictureBookUnitProfileListItemModel>
{
    [FromTemplate]
    VEMTextLabel m_Text = null!;

    [FromTemplate]
    SceneObject m_IsLocked = null!;

    [FromTemplate]
    VEMTextLabel m_LockText = null!;

    [FromTemplate]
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

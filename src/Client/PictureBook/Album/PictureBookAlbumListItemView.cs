namespace VEM.PictureBook;

/// <summary>A still in the album, framed like a photograph. A locked one doesn't react to taps.</summary>
[FromTemplate]
public sealed class PictureBookAlbumListItemView : ListItemViewBase<PictureBookHistoryListItemModel>
{
    static readonly SKColor lockedColor = new(128, 128, 128);

    SpriteView m_Thumbnail = null!;
    SceneObject m_IsLocked = null!;
    SceneObject m_NewIcon = null!;

    public override bool GetAvailable() => !m_IsLocked.ActiveSelf;

    protected override void Draw(PictureBookHistoryListItemModel row)
    {
        PictureBookStillData still = row.StillData;
        m_Thumbnail.UpdateColor(still.IsGet ? SKColors.White : lockedColor);
        m_Thumbnail.UpdateRender(still.ThumbnailPath).Forget();
        m_IsLocked.SetActive(!still.IsGet);
        m_NewIcon.SetActive(still.NoticeFlg);
    }
}

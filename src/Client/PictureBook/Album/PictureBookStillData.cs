namespace VEM.PictureBook;

public sealed record PictureBookStillData(string IllustId, bool IsGet, bool NoticeFlg)
{
    const string Folder = "Assets/AssetBundles/Sprites/PictureBook/Still/";

    public string StillPath => $"{Folder}{IllustId}.png";

    /// <summary>A blank one until the player has the still.</summary>
    public string ThumbnailPath => $"{Folder}Thumb/{(IsGet ? IllustId : "thum_blank")}.png";
}

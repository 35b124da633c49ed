namespace VEM.PictureBook;

public sealed record PictureBookStillData(string IllustId, bool IsGet, bool NoticeFlg)
{
    const string Folder = "Assets/AssetBundles/Sprites/PictureBook/Still/";

    public string StillPath => $"{Folder}{IllustId}.png";

    /// <summary>The path of the small picture. Stills that the player doesn't have share a blank one.</summary>
    public string ThumbnailPath => $"{Folder}Thumb/{(IsGet ? IllustId : "thum_blank")}.png";
}

namespace VEM.Network.Domain;

public class PictureBookListRepository : IResult
{
    public PictureBookListEntity result = new();
}

public class PictureBookListEntity
{
    public int unit_notice_flg;
    public PictureBookUnitListEntity[] unit_book_list = [];
    public int equip_notice_flg;
    public PictureBookEquipListEntity[] equip_book_list = [];
    public int album_notice_flg;
    public PictureBookHistoryListEntity[] album_book_list = [];
}

/// <summary>The stills of one kind.</summary>
public class PictureBookHistoryListEntity
{
    /// <summary>1 stories, 2 characters.</summary>
    public int still_type;
    public int still_count;
    public int max_still_count;
    public int notice_flg;
    public PictureBookStillEntity[] still_list = [];
}

public class PictureBookStillEntity
{
    public int still_id;
    public string illust_id = "";
    public int is_get;
    public int notice_flg;
}

namespace VEM.PictureBook;

/// <summary>The stills of one kind.</summary>
/// <param name="StillType">1 for stills from the stories, 2 for stills of the characters.</param>
public sealed record PictureBookHistoryModel(
    int StillType,
    int StillCount,
    int MaxStillCount,
    bool NoticeFlg,
    PictureBookStillData[] StillData
)
{
    public static PictureBookHistoryModel Of(PictureBookHistoryListEntity group) =>
        new(
            group.still_type,
            group.still_count,
            group.max_still_count,
            group.notice_flg.IsSet(),
            [.. group.still_list.Select(still => new PictureBookStillData(still.illust_id, still.is_get.IsSet(), still.notice_flg.IsSet()))]
        );
}

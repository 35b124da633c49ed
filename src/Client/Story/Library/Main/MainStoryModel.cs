namespace VEM.Story;

/// <summary>A chapter of the main story.</summary>
public sealed class MainStoryModel(MainStoryChapterEntiry chapter, bool isSide)
    : StoryModel(chapter.chapter_no, chapter.chapter_name, chapter.notice_flg, chapter.scenario_list)
{
    public override string? UnlockCondition => chapter.is_unlock.IsSet() ? null : chapter.unlock_condition_text;
    public override string PicturePath => $"Assets/AssetBundles/Sprites/Story/Chapter/chapter_{StoryId}.png";

    /// <summary>The text for the chapter's number. Side stories have an id, but no number.</summary>
    public string Number =>
        isSide ? "サイド"
        : StoryId == 0 ? "序章"
        : $"第{StoryId}章";

    /// <summary>Creates the row that announces an unlocked chapter.</summary>
    public static MainStoryModel Unlocked(StoryUnlockScenarioEntity chapter, bool isSide) =>
        new(
            new()
            {
                chapter_no = chapter.chapter_no,
                chapter_name = chapter.chapter_name,
                notice_flg = 1,
                is_unlock = 1,
            },
            isSide
        );
}

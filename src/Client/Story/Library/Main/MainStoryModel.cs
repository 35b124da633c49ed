namespace VEM.Story;

/// <summary>A chapter of the main story.</summary>
public sealed class MainStoryModel(MainStoryChapterEntiry chapter)
    : StoryModel(chapter.chapter_no, chapter.chapter_name, chapter.notice_flg, chapter.scenario_list)
{
    public override string? UnlockCondition => chapter.is_unlock > 0 ? null : chapter.unlock_condition_text;
    public override string PicturePath => $"Assets/AssetBundles/Sprites/Story/Chapter/chapter_{StoryId}.png";

    /// <summary>The row that announces a chapter.</summary>
    public static MainStoryModel Unlocked(StoryUnlockScenarioEntity chapter) =>
        new(
            new()
            {
                chapter_no = chapter.chapter_no,
                chapter_name = chapter.chapter_name,
                notice_flg = 1,
                is_unlock = 1,
            }
        );
}

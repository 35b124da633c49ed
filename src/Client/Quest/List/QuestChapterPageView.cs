/*
 * Draws one chapter from its entity, and passes the rows of its stages and the leader on to the
 * path. Each call to UpdateView sets all parts again, so a page can be reused for another chapter.
 */
namespace VEM.Quest;

/// <summary>The page of a chapter: its picture, its name, and how far it is cleared.</summary>
[FromTemplate]
public sealed class QuestChapterPageView : Component
{
    const int Whole = 100;

    SpriteView chapterImage = null!;
    VEMTextLabel chapterValueText = null!;
    VEMTextLabel chapterTitleText = null!;
    ChapterPathView path = null!;
    Image rateImage = null!;
    Slider progressGauge = null!;
    VEMTextLabel questProgress = null!;

    public static string PictureOf(QuestListChapterListEntity chapter) => $"Assets/AssetBundles/Quest/Bg/{chapter.quest_img_name}.png";

    public void UpdateView(QuestListChapterListEntity chapter, QuestSubListModel stages, int leader)
    {
        chapterImage.UpdateRender(PictureOf(chapter)).Forget();
        chapterValueText.SetText($"第 {chapter.quest_no} 任務");
        chapterTitleText.SetText(chapter.quest_name);
        // The settings are looked up among the parents; without them the sprite becomes null.
        rateImage.Sprite = Object.GetInParents<QuestCommonResourceSettings>()?.GetClearedImage(chapter.clear_status);
        // At 100 the gauge disappears, while the text still shows 100%.
        progressGauge.Object.SetActive(chapter.quest_progress < Whole);
        // The cast keeps the fraction: a progress of 45 gives 0.45.
        progressGauge.Value = (float)chapter.quest_progress / Whole;
        questProgress.SetText($"{chapter.quest_progress}%");
        path.Show(stages.Rows, leader);
    }
}

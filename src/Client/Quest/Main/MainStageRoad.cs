namespace VEM.Quest;

/// <summary>
/// The stages of one difficulty, between which the sortie screen's arrows move. Chapters and stages are sorted from the highest number
/// down.
/// </summary>
public sealed class MainStageRoad(QuestListChapterListEntity[] chapters)
{
    public QuestListChapterListEntity? ChapterOf(int stageId) =>
        chapters.FirstOrDefault(chapter => chapter.stage_list.Any(stage => stage.stage_id == stageId));

    /// <summary>
    /// Returns whether the arrows are shown for a stage. They are shown once the second stage of the main quest is unlocked, but not for a
    /// challenge stage.
    /// </summary>
    public bool LeadsOnFrom(int stageId) =>
        chapters is [.., { stage_list: [.., { is_unlock: > 0 }, _] }]
        && ChapterOf(stageId)?.stage_list.First(stage => stage.stage_id == stageId) is { is_challenge: < 1 };

    /// <summary>
    /// Returns the stage after (1) or before (-1) the given one in the list. A chapter's end leads into the next chapter, and the last
    /// chapter into the first.
    /// </summary>
    public StageListEntity? Beside(int stageId, int step)
    {
        if (ChapterOf(stageId) is not { } chapter)
            return null;
        int place = Array.FindIndex(chapter.stage_list, stage => stage.stage_id == stageId);
        if (chapter.stage_list.ElementAtOrDefault(place + step) is { } near && IsOnRoad(near))
            return near;
        StageListEntity[] beyond = chapters[(Array.IndexOf(chapters, chapter) + step + chapters.Length) % chapters.Length].stage_list;
        IEnumerable<StageListEntity> all = chapters.SelectMany(each => each.stage_list);
        return step < 0
            ? beyond.LastOrDefault(IsOnRoad) ?? all.LastOrDefault(IsOnRoad)
            : beyond.FirstOrDefault(IsOnRoad) ?? all.FirstOrDefault(IsOnRoad);
    }

    static bool IsOnRoad(StageListEntity stage) => stage is { is_unlock: > 0, is_challenge: < 1 };
}

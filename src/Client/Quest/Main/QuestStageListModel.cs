namespace VEM.Quest;

/// <summary>
/// The main quest's list, and the rules for what it shows first. Chapters and stages are sorted from the highest number down.
/// </summary>
public sealed class QuestStageListModel : QuestListModel
{
    /// <summary>The number of a chapter or a stage is its id modulo this.</summary>
    const int NumbersPerId = 100;

    public QuestStageListResultEntity Answer { get; private set; } = new();
    public int Difficulty => Tab.GetSelectedTabValue();

    /// <summary>
    /// The id of the leader of the team that the player chose last, or of the first team if the server's answer doesn't contain that one; 0
    /// if there is no leader.
    /// </summary>
    public int Leader
    {
        get
        {
            int team = GameManager.Instance.SaveManager.GetValue(SaveManager.Key.SelectTeamId);
            return Answer.leader_unit_list.ElementAtOrDefault(team > Answer.leader_unit_list.Length ? 0 : Math.Max(0, team - 1));
        }
    }

    /// <summary>All chapters of the selected difficulty, including the locked ones.</summary>
    public QuestListChapterListEntity[] Chapters =>
        Answer.contents_list.FirstOrDefault(block => block.class_type == Difficulty)?.quest_list ?? [];

    /// <param name="difficulty">The difficulty to select. If it is locked, the normal one is selected.</param>
    public void Take(QuestStageListRepository answer, int difficulty)
    {
        Answer = answer.result;
        bool isHard = difficulty == Hard && Answer.contents_list.Any(block => block is { class_type: Hard, is_unlock: > 0 });
        InjectData(answer, isHard ? Hard : Normal);
        UseDirectionButtons = Answer.contents_list is [{ quest_list: [.., { clear_status: > 0 }] }, ..];
    }

    /// <summary>Returns a chapter of the selected difficulty; null if it is locked.</summary>
    public QuestListChapterListEntity? OpenChapter(int id) => Open.FirstOrDefault(chapter => chapter.quest_id == id);

    public QuestListChapterListEntity? ChapterWith(int id, int stageId) =>
        OpenChapter(id) is { } chapter && chapter.stage_list.Any(stage => stage.stage_id == stageId) ? chapter : null;

    /// <summary>Returns the first chapter that isn't cleared, or else the last unlocked one.</summary>
    public QuestListChapterListEntity? ChapterInProgress() =>
        Open.LastOrDefault(chapter => chapter.clear_status == 0) ?? Open.FirstOrDefault();

    /// <summary>
    /// Returns the unlocked chapter after (1) or before (-1) the given one. After the last chapter comes the first, and before the first
    /// the last.
    /// </summary>
    public QuestListChapterListEntity? ChapterBeside(int id, int dir) => OpenChapter(GetNextId(Difficulty, id, -dir));

    public QuestSubListModel StagesOf(QuestListChapterListEntity chapter) => ListOf(Difficulty)!.Find(chapter.quest_id)!.StageList!;

    /// <summary>
    /// Returns the number of the stage to which the list scrolls. In the chapter in progress this is the newest unlocked stage, in other
    /// chapters the stage that was chosen last. If no stage was chosen, it is the top of the list.
    /// </summary>
    public int StageToShow(QuestListChapterListEntity chapter, int chosenStageId)
    {
        int count = chapter.stage_list.Length;
        int chosen = chosenStageId % NumbersPerId;
        if (chosen == 0)
            return count;
        int begun = Math.Max(1, Chapters.Count(each => each.stage_list is [.., { is_clear: 1 }]));
        if (chapter.clear_status > 0 || chapter.quest_id % NumbersPerId != begun)
            return Math.Min(chosen, count);
        return chapter.stage_list.Any(stage => stage.is_unlock == 0) ? count - 1 : count;
    }

    IEnumerable<QuestListChapterListEntity> Open => Chapters.Where(chapter => chapter.stage_list.Length > 0);
}

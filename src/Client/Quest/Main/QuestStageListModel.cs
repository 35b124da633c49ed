namespace VEM.Quest;

/// <summary>The main quest's list, with the rules of what it shows first. Chapters and stages run from the highest number down.</summary>
public sealed class QuestStageListModel : QuestListModel
{
    /// <summary>An id modulo this is the number of its chapter or stage.</summary>
    const int NumbersPerId = 100;

    public QuestStageListResultEntity Answer { get; private set; } = new();
    public int Difficulty => Tab.GetSelectedTabValue();

    /// <summary>Of the team that the player has chosen last, or of the first if that was a tower's own; 0 where it is empty.</summary>
    public int Leader
    {
        get
        {
            int team = GameManager.Instance.SaveManager.GetValue(SaveManager.Key.SelectTeamId);
            return Answer.leader_unit_list.ElementAtOrDefault(team > Answer.leader_unit_list.Length ? 0 : Math.Max(0, team - 1));
        }
    }

    /// <summary>The chapters of the selected difficulty, the locked ones too.</summary>
    public QuestListChapterListEntity[] Chapters =>
        Answer.contents_list.FirstOrDefault(block => block.class_type == Difficulty)?.quest_list ?? [];

    /// <param name="difficulty">One that is not open gives way to the normal one.</param>
    public void Take(QuestStageListRepository answer, int difficulty)
    {
        Answer = answer.result;
        bool isHard = difficulty == Hard && Answer.contents_list.Any(block => block is { class_type: Hard, is_unlock: > 0 });
        InjectData(answer, isHard ? Hard : Normal);
        UseDirectionButtons = Answer.contents_list is [{ quest_list: [.., { clear_status: > 0 }] }, ..];
    }

    /// <summary>Null where the selected difficulty has it locked.</summary>
    public QuestListChapterListEntity? OpenChapter(int id) => Open.FirstOrDefault(chapter => chapter.quest_id == id);

    public QuestListChapterListEntity? ChapterWith(int id, int stageId) =>
        OpenChapter(id) is { } chapter && chapter.stage_list.Any(stage => stage.stage_id == stageId) ? chapter : null;

    /// <summary>The first chapter that is not cleared, or else the last one that is open.</summary>
    public QuestListChapterListEntity? ChapterInProgress() =>
        Open.LastOrDefault(chapter => chapter.clear_status == 0) ?? Open.FirstOrDefault();

    /// <summary>The open chapter after or before one, round the ends.</summary>
    public QuestListChapterListEntity? ChapterBeside(int id, int dir) => OpenChapter(GetNextId(Difficulty, id, -dir));

    public QuestSubListModel StagesOf(QuestListChapterListEntity chapter) => ListOf(Difficulty)!.Find(chapter.quest_id)!.StageList!;

    /// <summary>
    /// The number of the stage that the list is scrolled to: the one that was chosen last, but in the chapter that is being played
    /// the end of the road. Without a chosen stage the list stands at its top.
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

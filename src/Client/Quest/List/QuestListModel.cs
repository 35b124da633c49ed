namespace VEM.Quest;

/// <summary>
/// A list of quests with several levels: difficulties, chapters and stages in the main quest; kinds, quests and stages in patrols and
/// practices.
/// </summary>
public class QuestListModel : ModelBase
{
    public const int Normal = 1;
    public const int Hard = 2;

    const float TabFontSize = 24;

    public TabModel Tab { get; } = new();

    /// <summary>The list for each tab.</summary>
    public IReadOnlyList<QuestSubListModel> QuestLists { get; private set; } = [];

    /// <summary>The list of the kinds of patrol or practice; null in the main quest.</summary>
    public QuestSubListModel? SearchContent { get; private set; }
    public bool UseDirectionButtons { get; set; }
    public bool UseTabButtons { get; set; }

    public QuestSubListModel? ListOf(int tab) => QuestLists.FirstOrDefault(list => list.Type == tab);

    public void InjectData(QuestStageListRepository answer, int selectedTab)
    {
        QuestStageListContentsListEntity[] blocks = answer.result.contents_list;
        QuestLists = [.. blocks.Select(block => Chapters(block.class_type, block.quest_list))];
        (UseDirectionButtons, UseTabButtons) = (true, true);
        SetTabs(
            blocks.Select(block => TabOf(block.class_type, block.is_unlock, GetTabText(block.class_type), block.unlock_condition)),
            selectedTab
        );
    }

    public void InjectData(SearchQuestListRepository answer, int selectQuestType)
    {
        SearchQuestListContentsListEntity[] kinds = answer.result.contents_list;
        SearchContent = new QuestSubListModel(0, kinds.Select(KindRow));
        QuestLists = [.. SearchContent.Rows.Select(kind => kind.StageList!)];
        (UseDirectionButtons, UseTabButtons) = (true, false);
        SetTabs(kinds.Select(kind => TabOf(kind.quest_type, kind.is_unlock, GetSearchTabText(kind.quest_type), "")), selectQuestType);
    }

    /// <summary>
    /// Returns the id of the unlocked row after (1) or before (-1) the given one. After the last row comes the first, and before the first
    /// the last. If all rows are locked, returns the given id.
    /// </summary>
    public int GetNextId(int type, int currentId, int dir)
    {
        int[] open = [.. ListOf(type)?.Rows.Where(row => !row.IsLocked).Select(row => row.GetIdValue()) ?? []];
        int next = Array.IndexOf(open, currentId) + dir;
        return open.Length == 0 ? currentId : open[next < 0 ? open.Length - 1 : next % open.Length];
    }

    static QuestSubListModel Chapters(int tab, QuestListChapterListEntity[] chapters) =>
        new(
            tab,
            chapters.Select(chapter => new QuestSubListItemModel(chapter.quest_id)
            {
                ItemNo = chapter.quest_no,
                QuestNo = chapter.quest_no,
                ItemDetail = chapter.quest_name,
                Condition = chapter.clear_status,
                IsLocked = chapter.stage_list.Length == 0,
                UnlockConditionText = chapter.unlock_condition,
                StageList = Stages(tab, chapter.quest_no, chapter.stage_list),
            })
        );

    static SearchQuestTopListItemModel KindRow(SearchQuestListContentsListEntity kind, int index) =>
        new(kind.quest_type, kind)
        {
            ItemNo = index,
            ItemDetail = kind.unlock_condition,
            IsLocked = kind.is_unlock != 1,
            UnlockConditionText = kind.unlock_condition,
            StageList = new(kind.quest_type, kind.quest_list.Select(quest => QuestRow(kind, quest))),
        };

    static SearchQuestTopListItemModel QuestRow(SearchQuestListContentsListEntity kind, QuestListEntity quest) =>
        new(quest.quest_id, kind)
        {
            ItemNo = kind.quest_type,
            QuestNo = quest.quest_no,
            ItemDetail = quest.quest_name,
            IsLocked = quest.is_unlock != 1,
            UnlockConditionText = quest.unlock_condition,
            StageList = Stages(kind.quest_type, quest.quest_no, quest.stage_list),
        };

    static QuestSubListModel Stages(int tab, int questNo, StageListEntity[] stages) =>
        new(tab, stages.Select(stage => new QuestSubListItemModel(stage, questNo)));

    static TabItemModel TabOf(int id, int isUnlock, string text, string condition) =>
        new(id, isUnlocked: isUnlock == 1, selected: false, text, TabFontSize, condition);

    void SetTabs(IEnumerable<ITabItemModel> tabs, int selected)
    {
        if (tabs.ToList() is not { Count: > 0 } list)
            return;
        Tab.SetTabsValue(list);
        Tab.SetSelectedTabValue(selected);
    }

    static string GetTabText(int difficulty) =>
        TextOf(
            difficulty switch
            {
                Normal => TextType.NORMAL,
                Hard => TextType.HARD,
                _ => null,
            }
        );

    static string GetSearchTabText(int questType) =>
        TextOf(
            (SearchQuestType)questType switch
            {
                SearchQuestType.Money => TextType.QUEST_MONEY,
                SearchQuestType.Exp => TextType.QUEST_EXP,
                SearchQuestType.Limit => TextType.LIMIT_RELEASE,
                SearchQuestType.Skil => TextType.QEST_SKIL,
                SearchQuestType.Equep => TextType.EQUIP,
                _ => null,
            }
        );

    static string TextOf(TextType? type) => type is { } known ? TextManager.GetText(known) : "UNKNOWN";
}

/*
 * Checks the models behind two quest lists, without playing their screens: the stage list, which
 * decides where to scroll, and the list of patrols, which become tabs, quests and stages. Both are
 * filled with hand-made server data, through Take and InjectData, and must be filled before they
 * are asked anything. Chapter builds the chapters for the first test, with a chosen number of
 * cleared stages.
 */
namespace VEM.Tests;

public sealed class QuestListModelTests : IDisposable
{
    const int Stages = 12;

    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    /// <param name="cleared">The number of cleared stages; -1 for a locked chapter.</param>
    static QuestListChapterListEntity Chapter(int number, int cleared) =>
        new()
        {
            quest_id = 10000 + number,
            quest_no = number,
            clear_status = cleared == Stages ? 1 : 0,
            stage_list =
            [
                .. Enumerable
                    .Range(1, cleared < 0 ? 0 : Stages)
                    .Reverse()
                    .Select(stage => new StageListEntity { is_clear = stage <= cleared ? 1 : 0, is_unlock = stage <= cleared + 1 ? 1 : 0 }),
            ],
        };

    /// <summary>
    /// Chapter 1 is cleared, so stage 3 is shown as chosen, while 0 and 40, which do not exist,
    /// lead to the last stage, 12. Chapter 2 is in progress, so the chosen stage 3 is ignored: the
    /// result is 11 with 4 stages cleared and 12 with 11 cleared.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 4, Stages)]
    [InlineData(1, 3, 4, 3)]
    [InlineData(1, 40, 4, Stages)]
    [InlineData(2, 3, 4, Stages - 1)]
    [InlineData(2, 3, Stages - 1, Stages)]
    public void A_long_list_is_scrolled_to_the_chosen_stage_but_not_in_the_chapter_in_progress(
        int chapter,
        int stage,
        int cleared,
        int shown
    )
    {
        // The chapters run from the newest to the oldest, as do the stages in them. Counting from
        // the end therefore finds a chapter by its number: ^1 is chapter 1.
        QuestListChapterListEntity[] chapters = [Chapter(3, cleared: -1), Chapter(2, cleared), Chapter(1, Stages)];
        using var model = new QuestStageListModel();
        model.Take(
            new()
            {
                result = new()
                {
                    contents_list =
                    [
                        new()
                        {
                            class_type = 1,
                            is_unlock = 1,
                            quest_list = chapters,
                        },
                    ],
                },
            },
            difficulty: 1
        );
        // The stage ID is made of chapter, difficulty and number: chapter 1 and stage 3 give
        // 10001103, that is quest 10001, difficulty 1, stage 03.
        Assert.Equal(shown, model.StageToShow(chapters[^chapter], 10000100 + chapter * 1000 + stage));
    }

    [Fact]
    public void Patrols_become_kinds_with_quests_and_stages()
    {
        var last = new StageListEntity
        {
            stage_id = 7,
            stage_no = 2,
            cost_item_data = new(),
        };
        // The second quest has neither an unlock mark nor stages, which makes it the gap that
        // GetNextId has to step over.
        QuestListEntity[] quests =
        [
            new()
            {
                quest_id = 1,
                is_unlock = 1,
                stage_list = [new()],
            },
            new() { quest_id = 2 },
            new()
            {
                quest_id = 3,
                is_unlock = 1,
                stage_list = [last],
            },
        ];
        SearchQuestListContentsListEntity[] kinds =
        [
            new() { quest_type = 703 },
            new()
            {
                quest_type = 203,
                effective_count = 2,
                quest_list = quests,
            },
        ];
        using var model = new QuestListModel();
        model.InjectData(new SearchQuestListRepository { result = new() { contents_list = kinds } }, selectQuestType: 203);

        Assert.Equal(["UNKNOWN", TextManager.GetText(TextType.QUEST_EXP)], model.Tab.GetTabsValue().Select(tab => tab.Text));
        var quest = (SearchQuestTopListItemModel)model.SearchContent!.Find(203)!.StageList!.Find(3)!;
        // The count of 2 belongs to the kind but is read from the quest, so it must be handed
        // down. An empty cost item becomes null.
        Assert.Equal((2, null), (quest.EffectiveCount, quest.StageList!.Find(7)!.CostItem));
        // From quest 1 the next is 3, as 2 is locked, and from 3 it goes round to 1. Starting at
        // the locked quest 2 with step -1 gives 3. A kind without quests returns the ID it was
        // given, 9.
        Assert.Equal(
            (3, 1, 3, 9),
            (model.GetNextId(203, 1, 1), model.GetNextId(203, 3, 1), model.GetNextId(203, 2, -1), model.GetNextId(703, 9, 1))
        );
    }
}

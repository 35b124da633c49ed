/*
 * Checks how the numeric type and values of a link are turned into a target screen and the model
 * that the screen opens with. Each row of Links holds a type, three values and the expected
 * result, and the single test passes them to SceneTransition.GetSceneTransition with Friend as the
 * current screen. The expected models are compared by value, so a row fails when one property
 * differs.
 */
namespace VEM.Tests;

public sealed class SceneTransitionTests
{
    /// <summary>
    /// Expected for the link values 12 and 12005, which become QuestId and StageId. The second
    /// Quest row copies it and changes only the difficulty.
    /// </summary>
    static readonly QuestMainPresenterElementsModel stage = new()
    {
        QuestType = QuestSubPresenterType.MainStageList,
        QuestId = 12,
        StageId = 12005,
        QuestCategory = QuestCategory.Main,
        StageCondition = 1,
        RootQuestType = QuestType.Main,
        BackGroundType = BackGroundType.Quest,
    };

    /// <summary>
    /// Expected for the event link 81, 2, 8100. The event list below has the same first two values,
    /// so the third one decides between them.
    /// </summary>
    static readonly QuestEventPresenterElementsModel worldRaid = new()
    {
        EventType = QuestEventType.WorldRaidEvent,
        QuestType = QuestSubPresenterType.WorldRaidEventTop,
        QuestId = 81,
        StageId = 2,
        QuestCategory = QuestCategory.Event,
        BackGroundType = BackGroundType.Quest,
    };

    static readonly QuestEventListPresenterElementsModel eventList = new()
    {
        QuestType = QuestSubPresenterType.EventList,
        QuestId = 81,
        StageId = 2,
        QuestCategory = QuestCategory.Event,
        StageCondition = 1,
        RootQuestType = QuestType.Event,
        BackGroundType = BackGroundType.Home,
    };

    /// <summary>
    /// The rows pin down which values matter. A third Quest value of 3 sets the difficulty, while 0
    /// leaves it at its default. The exchange link 4, 9, 9 uses only the 4. A season pass becomes
    /// Type2 from 2, 0, 1 as well as from 3, 1, 0, so a 1 in either of the last two places is
    /// enough. Questionnaire and the undefined type 77 stay on the current screen with no model.
    /// </summary>
    public static TheoryData<MoveType, int[], Presenter, IPresenterElementsModel?> Links =>
        new()
        {
            { MoveType.Quest, [12, 12005, 0], Presenter.Quest, stage },
            { MoveType.Quest, [12, 12005, 3], Presenter.Quest, stage with { SelectDifficultyType = 3 } },
            {
                MoveType.Practice,
                [703, 1, 0],
                Presenter.Quest,
                new QuestMainPresenterElementsModel
                {
                    CostType = 1,
                    QuestType = QuestSubPresenterType.SearchQuestTopList,
                    QuestCategory = QuestCategory.Search,
                    QuestSearchType = 703,
                    StageCondition = 1,
                    RootQuestType = QuestType.Practice,
                }
            },
            { MoveType.Event, [81, 2, 8100], Presenter.Quest, worldRaid },
            { MoveType.Event, [81, 2, 11000], Presenter.Quest, eventList },
            { MoveType.Gacha, [5, 0, 0], Presenter.Gacha, new GachaPresenterElementModel(5) },
            { MoveType.Exchange, [4, 9, 9], Presenter.Shop, new ShopPresenterElementModel(ShopType.Exchange, 4) },
            { MoveType.Mission, [1, 0, 0], Presenter.Mission, new MissionPresenterElementModel(0) },
            { MoveType.SeasonPass, [2, 0, 1], Presenter.SeasonPass, new SeasonPassPresenterElementsModel(2, SeasonPassType.Type2) },
            { MoveType.SeasonPass, [3, 1, 0], Presenter.SeasonPass, new SeasonPassPresenterElementsModel(3, SeasonPassType.Type2) },
            { MoveType.CharaList, [0, 0, 0], Presenter.Chara, null },
            { MoveType.Questionnaire, [1, 2, 3], Presenter.Friend, null },
            { (MoveType)77, [1, 2, 3], Presenter.Friend, null },
        };

    [Theory]
    [MemberData(nameof(Links))]
    public void A_link_opens_its_screen(MoveType type, int[] values, Presenter screen, IPresenterElementsModel? elements)
    {
        // The type is passed as a plain number, which is what lets the undefined value 77 be
        // tested.
        PresenterModel next = SceneTransition.GetSceneTransition(Presenter.Friend, (int)type, values[0], values[1], values[2], 0);
        Assert.Equal((screen, elements), (next.Presenter, next.PresenterElementsModel));
    }
}

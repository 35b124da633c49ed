/*
 * Checks how QuestHandOver turns the data passed along on a change of screen into the state of the
 * quest scene. Apply writes the sub-screen, chapter, team and event into the shared QuestRootModel
 * and returns the scenery for the background. The tests then read the model, and one asks it for
 * WayBack, the data for returning to the same place. No screen is drawn, but the play host is
 * created first and outlives the model.
 */
using static VEM.Quest.QuestSubPresenterType;

namespace VEM.Tests;

public sealed class QuestHandOverTests : IDisposable
{
    readonly PlayHost play = new();
    readonly QuestRootModel model = new();

    public void Dispose()
    {
        model.Dispose();
        play.Dispose();
    }

    QuestScenery Apply(QuestPresenterElementsModel way) => new QuestHandOver(model).Apply(way);

    /// <summary>
    /// The stage ID 12034 also carries the chapter: its thousands give 12, which the test of the
    /// way back expects as ChapterId.
    /// </summary>
    static QuestMainPresenterElementsModel Way(QuestSubPresenterType type, QuestCategory category) =>
        new()
        {
            QuestType = type,
            QuestCategory = category,
            StageId = 12034,
        };

    /// <summary>
    /// MainStageList is a general request that the category makes precise, for example Search to
    /// SearchQuestStageList. A type that does not suit its category or its kind of data ends at
    /// Top: TeamTop is kept for PVPEvent but not in an event list.
    /// </summary>
    public static TheoryData<QuestPresenterElementsModel, QuestSubPresenterType> Ways =>
        new()
        {
            { Way(Top, QuestCategory.Main), MainStageList },
            { Way(MainStageList, QuestCategory.Search), SearchQuestStageList },
            { Way(MainStageList, QuestCategory.WorldRaidEvent), WorldRaidEventBossSelect },
            { Way(MainStageList, QuestCategory.PVPEvent), Top },
            { Way(TeamTop, QuestCategory.PVPEvent), TeamTop },
            { Way(LimitBreak, QuestCategory.Main), Top },
            { Way(None, QuestCategory.Main), Top },
            { Way(SubdueEventTop, QuestCategory.SubdueEvent), Top },
            {
                new QuestEventPresenterElementsModel { QuestType = MainStageList },
                Top
            },
            {
                new QuestEventPresenterElementsModel { QuestType = BoxGacha },
                BoxGacha
            },
            {
                new QuestEventListPresenterElementsModel { QuestType = TeamTop },
                Top
            },
            {
                new QuestEventListPresenterElementsModel { QuestType = EventList },
                EventList
            },
        };

    [Theory]
    [MemberData(nameof(Ways))]
    public void A_way_opens_its_sub_screen_and_one_that_fits_none_the_top(QuestPresenterElementsModel way, QuestSubPresenterType opened)
    {
        Apply(way);
        Assert.Equal(opened, model.Type.Value);
    }

    [Fact]
    public void The_way_back_restores_what_the_model_knew()
    {
        // Starts from a plain way and changes a copy of it, so that many properties carry a value
        // of their own.
        QuestMainPresenterElementsModel way = Way(TeamTop, QuestCategory.Search) with
        {
            RootQuestType = QuestType.Practice,
            BeforeSubPresenterType = SearchQuestStageList,
            SelectDifficultyType = 2,
            QuestSearchType = 703,
            QuestId = 70301,
            StageCondition = 1,
            CostType = 1,
            IsChalengeQuest = true,
            EventDataModel = new(),
        };
        Apply(way);
        // The way is compared as a whole, so a changed value that gets lost either in Apply or in
        // WayBack makes the test fail.
        Assert.Equal((way, 12, false), (model.WayBack(), model.ChapterId, model.UseChara.Value));
    }

    [Fact]
    public void A_tower_takes_its_kind_from_the_difficulty_and_only_the_extra_one_is_an_event()
    {
        // The difficulty 402 selects the water tower and is kept as the search type. The event
        // data passed along is dropped, since an ordinary tower is no event.
        Assert.Equal(
            QuestScenery.Tower,
            Apply(Way(Finis, QuestCategory.Finis) with { SelectDifficultyType = 402, EventDataModel = new() })
        );
        Assert.Equal((eFinisGateType.Water, 402, null), (model.FinisTowerType, model.SelectSearchType, model.EventDataModel));

        PresenterModel link = SceneTransition.GetSceneTransition(
            Presenter.Home,
            (int)MoveType.Event,
            1,
            0,
            (int)QuestEventType.ExtraFinis,
            0
        );
        // The link is applied to the same model, so the extra tower must replace the water tower
        // left there, and this time the event data must stay.
        Assert.Equal(QuestScenery.Tower, Apply((QuestPresenterElementsModel)link.PresenterElementsModel!));
        Assert.Equal((eFinisGateType.Extra, QuestEventType.ExtraFinis), (model.FinisTowerType, model.EventDataModel!.EventType));
    }

    /// <summary>
    /// The sub-screen decides whether the list is believed. Rental is kept on SelectUnit and
    /// Detail, Sister falls back to Main on SelectUnit, and SisterDetail leads to Sister even if
    /// Main was left. Only there is the sister's index 1 taken over; otherwise it is 0.
    /// </summary>
    [Theory]
    [InlineData(SelectUnit, eSelectListType.Rental, eSelectListType.Rental, 0)]
    [InlineData(SelectUnit, eSelectListType.Sister, eSelectListType.Main, 0)]
    [InlineData(Detail, eSelectListType.Rental, eSelectListType.Rental, 0)]
    [InlineData(SisterDetail, eSelectListType.Main, eSelectListType.Sister, 1)]
    public void An_events_team_comes_back_with_its_list(QuestSubPresenterType type, eSelectListType left, eSelectListType found, int sister)
    {
        var way = new QuestEventPresenterElementsModel
        {
            QuestType = type,
            SelectListType = left,
            SisterSelectIndex = 1,
            SelectTeamId = 4,
            AssigndList = [Akari, 0],
            EventDataModel = new() { BgId = "7", CurrentTab = 2 },
        };
        // The background's ID becomes part of the file name, so 7 leads to event_bg_7.png.
        Assert.EndsWith("/event_bg_7.png", Apply(way).Path);
        Assert.Equal((found, sister, 4), (model.SelectListType, model.SelectSisterIndex, model.TeamId.Value));
        // The event's current tab, 2, comes back as the stage condition.
        Assert.Equal(2, model.StageCondition);
        Assert.Equal(way.AssigndList, model.SelectTeamUnitIds.Value);
    }
}

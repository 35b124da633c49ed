namespace VEM.Events;

/// <summary>The main screen of the world raid. It leads to the map, to more tickets, and to the characters that the player lends.</summary>
[SubScreen(QuestSubPresenterType.WorldRaidEventTop, "Assets/Prefabs/View/Quest/Event/WorldRaidEventView.prefab")]
public sealed class QuestWorldRaidEventTopPresenter(QuestWorldRaidEventTopModel model, QuestWorldRaidEventTopView view, QuestRootModel root)
    : WorldRaidPresenter<QuestWorldRaidEventTopModel, QuestWorldRaidEventTopView, WorldRaidEventDataModel>(model, view, root)
{
    protected override SubTutorialSceneType Guide =>
        Data.IsViewUnlockLastBoss ? SubTutorialSceneType.WorldRaidEvent2 : SubTutorialSceneType.WorldRaidEvent;

    protected override async Task Load()
    {
        Root.SelectListType = eSelectListType.Main;
        var top = await Fetch(ApiName.WorldRaidEventTop, new WorldRaidEventRequest { quest_id = Root.QuestId });
        Data.InjectData(top.result);
    }

    protected override Task Draw() => view.UpdateView(Data);

    protected override async Task Reload()
    {
        await Load();
        view.Common!.MissionBtn!.UpdateBadge(Data.MissionBatch);
        await Draw();
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickStart, GotoBossSelect, Se.Select);
        On(view.OnClickRental, OpenRentalPopup, Se.Select);
        On(view.OnClickTicketAdd, OpenTicketRecoveryItemSelectPopup, Se.Select);
    }

    protected override async Task Announce()
    {
        await base.Announce();
        if (Data.IsOpenRental)
            await OpenRentalPopup();
    }

    protected override Task<EventQuestMissionListRepository> FetchMissions() =>
        FetchMissions<EventQuestMissionListRequest>(ApiName.WorldRaidMissionList);

    protected override void OnReceived(RewardItemEntity[] rewards)
    {
        Data.CostItemData.Receive(rewards);
        Draw().Forget();
    }

    async Task GotoBossSelect()
    {
        await FadeOut();
        Root.SetSubPresenterType(QuestSubPresenterType.WorldRaidEventBossSelect);
    }

    async Task OpenRentalPopup()
    {
        Data.IsOpenRental = false;
        var lent = await Fetch(ApiName.RentalUnitList, new RentalUnitListRequestEntity { quest_id = Data.QuestId });
        // Don't use the general list of characters: fetching it marks all of them as seen.
        UnitEntity[] own = Data.IsEnded ? [] : (await new EventTeams(this, Data.QuestId).Members()).result.unit_list;
        var places = new PopupWorldRaidEventRentalRegisterModel(Data.QuestId, lent.result, Data.IsEnded)
        {
            Earned = Data.RentalRewardData,
            Free =
            [
                .. own.ExceptBy(lent.result.friend_rental_unit_list.Select(unit => unit.unit_id), unit => unit.unit_id)
                    .OrderByDescending(unit => unit.power),
            ],
        };
        Data.RentalRewardData = null;
        await Ask<PopupWorldRaidEventRentalRegisterPresenter>(places);
        if (places.Chosen is { } place)
        {
            await GoToSelectUnit(places, place);
            return;
        }
        Data.IsFriendRentalRewardBatch = places.HasEarnings;
        await Draw();
    }

    async Task GoToSelectUnit(PopupWorldRaidEventRentalRegisterModel places, int place)
    {
        await FadeOut();
        Data.IsOpenRental = true;
        (Root.SelectTeamUnitIds.Value, Root.SelectTeamSisterIds.Value) = ([.. places.Units.Select(unit => unit.unit_id)], []);
        (Root.SelectListType, Root.SelectRentalCharaIndex) = (eSelectListType.Rental, place + 1);
        Root.SetSubPresenterType(QuestSubPresenterType.SelectUnit);
    }
}

namespace VEM.Events;

/// <summary>The characters that the player lends to others. Up to two can be lent.</summary>
public sealed class PopupWorldRaidEventRentalRegisterModel(int questId, RentalUnitListEntity list, bool isEventEnd) : ReadingPopupModel
{
    public int QuestId => questId;

    /// <summary>
    /// Whether the event has ended. Lent characters can't be changed any more, but their earnings can still be collected.
    /// </summary>
    public bool IsEventEnd => isEventEnd;

    /// <summary>The lent characters, in the order in which they are shown.</summary>
    public IReadOnlyList<RentalUnitEntity> Units => list.friend_rental_unit_list;
    public bool HasEarnings => Units.Any(unit => unit.total_reward_currency > 0);

    /// <summary>The characters that aren't lent yet, the strongest first.</summary>
    public UnitEntity[] Free { get; init; } = [];

    /// <summary>The earnings of a character that was just replaced. They are shown when the popup opens.</summary>
    public RentalUnitRewardReceiveEntity? Earned { get; init; }

    /// <summary>Which of the two lent characters the player wants to change, as 0 or 1; null for none.</summary>
    public int? Chosen { get; set; }

    public void ResetEarnReward(int place) => (Units[place].passed_time, Units[place].total_reward_currency) = (0, 0);
}

/// <summary>Shows the two lent characters. The events report which of them was touched, as 0 or 1.</summary>
[FromTemplate]
public sealed class PopupWorldRaidEventRentalRegisterView : PopupViewBase
{
    PopupWorldRaidEventRentalRegisterItemView[] registerItemViews = [];

    public Observable<int> OnClickChara => registerItemViews.Select((item, place) => item.OnClickChara.Select(_ => place)).Merge();
    public Observable<int> OnClickEarnBtn => registerItemViews.Select((item, place) => item.OnClickEarnBtn.Select(_ => place)).Merge();

    public override Task UpdateView(IModel model)
    {
        Show((PopupWorldRaidEventRentalRegisterModel)model);
        return base.UpdateView(model);
    }

    public void Show(PopupWorldRaidEventRentalRegisterModel places)
    {
        foreach (var (place, item) in registerItemViews.Index())
        {
            UnitEntity? free = places.Free.ElementAtOrDefault(place - places.Units.Count);
            item.UpdateView(places.Units.ElementAtOrDefault(place), free, places.IsEventEnd);
        }
    }
}

/// <summary>Shows the characters that the player lends, and collects their earnings.</summary>
public sealed class PopupWorldRaidEventRentalRegisterPresenter()
    : PopupPresenterBase<PopupWorldRaidEventRentalRegisterModel, PopupWorldRaidEventRentalRegisterView>(
        "Assets/Prefabs/Popup/Quest/Event/WorldRaid/PopupWorldRaidEventRentalRegisterView.prefab"
    )
{
    protected override Task Setup(PopupWorldRaidEventRentalRegisterModel model, PopupWorldRaidEventRentalRegisterView view)
    {
        On(view.OnClickChara, place => Choose(model, place), Se.Select);
        On(view.OnClickEarnBtn, place => Collect(model, view, place), Se.Select);
        if (model.Earned is { reward_list.Length: > 0 } earned)
            view.OpenedCallBack = () => Run(() => OpenRecivePopup(earned));
        return view.UpdateView(model);
    }

    void Choose(PopupWorldRaidEventRentalRegisterModel places, int place)
    {
        places.Chosen = place;
        Answer(DialogButton.Yes);
    }

    async Task Collect(PopupWorldRaidEventRentalRegisterModel places, PopupWorldRaidEventRentalRegisterView shown, int place)
    {
        var answer = await Fetch(
            ApiName.RentalRewardReceive,
            new RentalUnitRewardReceiveRequestEntity
            {
                no = place + 1,
                unit_id = places.Units[place].unit_id,
                quest_id = places.QuestId,
            }
        );
        HeaderController.Refresh();
        places.ResetEarnReward(place);
        shown.Show(places);
        await OpenRecivePopup(answer.result);
    }

    Task OpenRecivePopup(RentalUnitRewardReceiveEntity earned)
    {
        var receipt = new PopupPresentBoxReciveCheckModel();
        receipt.InjectData(earned.reward_list, earned.passed_time, earned.is_item_count_limit);
        return Ask<PopupPresentBoxRecivePresenter>(receipt);
    }
}

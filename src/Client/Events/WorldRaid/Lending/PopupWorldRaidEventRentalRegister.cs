namespace VEM.Events;

/// <summary>Shows whom the player lends, and collects what they have earned.</summary>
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

/*
 * Runs the present box: it fetches the list of the current tab, draws it, and reacts to tabs,
 * order, filter and rows. The model's selected tab decides which request FetchList sends, so the
 * tab must be set before fetching. Every change of tab, order or filter, and every receipt, ends
 * in UpdateList, which fetches again and redraws.
 */
namespace VEM.Items;

/// <summary>
/// Shows the presents that the server keeps for the player, and receives them. If the server refuses a request, the popup closes.
/// </summary>
public sealed class PopupPresentBoxPresenter()
    : PopupPresenterBase<PopupPresentBoxModel, PopupPresentBoxView>("Assets/Prefabs/Popup/Home/PresentBox/PopupPresentBoxView.prefab")
{
    const string NoRoomText = "所持上限のため  \r\n 受け取ることができませんでした";
    const string ExpiredText = "期限切れのため　\r\n 受け取ることができませんでした";

    protected override async Task Setup(PopupPresentBoxModel model, PopupPresentBoxView view)
    {
        if (!await FetchList())
            Abandon();
        // The first tab is empty but its neighbour has presents, so the popup opens there. The
        // second fetch is needed because the list belongs to the selected tab.
        if (model.IsNextDoor)
        {
            model.TabModel.SetSelectedTabValue((int)PresentBoxListType.NotLimit);
            if (!await FetchList())
                Abandon();
        }
        await EaseFrame();
        await view.UpdateView(model);
        view.UpdateList(model, toTop: true);
        // Comes last, so that clicks are handled only once the list has been drawn.
        Subscribe();
    }

    void Subscribe()
    {
        On(view.OnClickTab, ChangeTab, Se.Select);
        On(view.OnClickOrder, () => Rearrange(model.Settings.Reversed()), Se.Select);
        On(view.OnClickDisplaySetting, OnClickFilter, Se.Select);
        On(view.OnClickReceiveAll, () => Recive(model.ReceiveAllRequest()), Se.Decide);
        On(view.OnClickRow(RowPart.Button), row => Recive(new PresentBoxReciveRequeset { present_box_id = row.PresentBoxId }), Se.Decide);
        On(view.OnClickRow(RowPart.Icon), OpenPresentItemDetail);
    }

    async Task ChangeTab(int tab)
    {
        // A click on the open tab causes no request.
        if (tab == (int)model.ListType)
            return;
        model.TabModel.SetSelectedTabValue(tab);
        await UpdateList(toTop: true);
    }

    async Task OnClickFilter()
    {
        // Edits go to the draft, and the tab's own settings change only on Yes.
        var draft = new PopupPresentBoxFilterModel(model.Settings.Filter);
        if ((await Ask<PopupPresentBoxFilterPresenter>(draft)).BtnId == DialogButton.Yes)
            await Rearrange(model.Settings with { Filter = draft.FilterValues });
    }

    Task Rearrange(ListSettings settings)
    {
        // Stored before the fetch, because the model arranges the rows by these settings when the
        // list arrives.
        model.Settings = settings;
        return UpdateList(toTop: true);
    }

    Task OpenPresentItemDetail(PopupPresentBoxSubListItemModel row)
    {
        // The sound depends on the row, so it is played here and not passed to the subscription.
        PlaySe(row.IsReceived ? Se.Select : Se.Decide);
        return OpenRewardDetail(row.Reward, model.WayBack);
    }

    async Task Recive(PresentBoxReciveRequeset request)
    {
        if (await TryFetch(ApiName.PresentBoxRecive, request) is not { } answer)
        {
            Answer(DialogButton.Close);
            return;
        }
        // The header is refreshed before the result popup opens. The list is fetched only after
        // that popup is answered, and keeps its scroll position.
        HeaderController.Refresh();
        await RecivePopup(answer.result);
        await UpdateList(toTop: false);
    }

    Task RecivePopup(PresentBoxReciveEntity result)
    {
        // Nothing was received: the limit flag selects the text about expiry, and otherwise the
        // text about missing room is shown.
        if (result.receive_present_list.Length == 0)
            return result.is_receive_limit.IsSet() ? OpenDialogPopup("受取確認", ExpiredText) : Explain("受取確認", NoRoomText);
        var received = new PopupPresentBoxReciveCheckModel();
        received.InjectData(result);
        return Ask<PopupPresentBoxRecivePresenter>(received);
    }

    async Task UpdateList(bool toTop)
    {
        if (await FetchList())
            view.UpdateList(model, toTop);
        else
            Answer(DialogButton.Close);
    }

    /// <returns>Whether the server has answered.</returns>
    async Task<bool> FetchList()
    {
        // The history has its own request and updates only the rows, so the counts and badges keep
        // their last values.
        if (model.ListType == PresentBoxListType.History)
        {
            var history = await TryFetch<PresentBoxHistoryListRepository>(ApiName.PresentBoxHistoryList);
            if (history is not null)
                model.UpdateListHistory(history.result.present_list);
            return history is not null;
        }
        var list = await TryFetch(ApiName.PresentBoxReciveList, model.ListRequest());
        if (list is not null)
            model.UpdateListRecive(list.result);
        return list is not null;
    }
}

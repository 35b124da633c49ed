namespace VEM.Team;

// The ways out of the list: back to the team, to a detail page, to the sisters' exchange.
public sealed partial class TeamCharaListPresenter
{
    TeamCharaFriendData? Friend => (list as TeamCharaListModel)?.FriendChara;

    protected override Task BackbuttonAction()
    {
        host.Friend = null;
        ShowLoading(isSimple: true).Forget();
        host.BackToTeam();
        return Task.CompletedTask;
    }

    Task HoldRow(CustomEventData touch) => OpenDetail(touch.Id, list.Filtered.GetListItemIds());

    Task HoldMember(int place) =>
        OpenDetail(
            list.Members[place]!.GetIdValue(),
            [.. list.Members.OfType<RosterEntry>().Where(member => !member.IsRental).Select(member => member.GetIdValue())]
        );

    /// <param name="pages">Those whom the page turns through.</param>
    async Task OpenDetail(int id, IReadOnlyList<int> pages)
    {
        scene.SelectUnitType = list.Kind;
        if (!await CanLeaveFor(host.DetailPage))
            return;
        DismissFriend();
        scene.SetUnitIdValue(id);
        scene.SelectCharaUnitIds = pages;
        if (list.Kind == UnitType.Sister)
            scene.SelectCharaSisterIds = [.. pages.Select(sister => new SisterRequestEntity(sister, isRental: 0))];
        ShowLoading(isSimple: true).Forget();
        host.OpenDetail();
    }

    /// <summary>What outlasts the list are ids alone, and by hers a borrowed member would come back as the player's own.</summary>
    void DismissFriend()
    {
        if (Friend is { } friend)
            list.TakeOut(friend.Index);
        host.Friend = null;
    }

    Task GoToExchange() =>
        ChangeScene(
            new PresenterModel(Presenter.Shop, new ShopPresenterElementModel(ShopType.Exchange, list.SisterShopId)),
            CreateHeaderHistoryModel(),
            isSimple: false
        );

    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        host.WayBack(list.Selected?.GetIdValue() ?? 0, [.. scene.SelectTeamUnitIds.Value.Where(id => id != Friend?.UnitId)]);
}

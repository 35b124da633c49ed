namespace VEM.Team;

// The ways out of the list: back to the team, to a detail page, to the sisters' exchange.
public sealed partial class TeamCharaListPresenter
{
    TeamCharaFriendData? Friend => (list as TeamCharaListModel)?.FriendChara;

    /// <summary>A family that lends characters reads there whose the borrowed one is.</summary>
    void NoteFriend(TeamCharaFriendData? friend) =>
        quest?.SetRentalUnitData(friend?.UnitId ?? 0, friend?.FriendId ?? 0, friend?.Index ?? 0);

    protected override Task BackbuttonAction()
    {
        NoteFriend(null);
        ShowLoading(isSimple: true).Forget();
        purpose.Open(TeamPage.Top);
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
        TeamPage detail = list.Kind == UnitType.Sister ? TeamPage.SisterDetail : TeamPage.Detail;
        if (list is TeamCharaListModel)
            DismissFriend();
        scene.MembersPosition = page.list.Position;
        scene.SetUnitIdValue(id);
        (scene.SelectUnitType, scene.SelectCharaUnitIds) = (list.Kind, pages);
        if (list.Kind == UnitType.Sister)
            scene.SelectCharaSisterIds = [.. pages.Select(sister => new SisterRequestEntity(sister, isRental: 0))];
        ShowLoading(isSimple: true).Forget();
        purpose.Open(detail);
    }

    /// <summary>What outlasts the list are ids alone, and by hers a borrowed member would come back as the player's own.</summary>
    void DismissFriend()
    {
        if (Friend is { } friend)
            list.TakeOut(friend.Index);
        NoteFriend(null);
    }

    Task GoToExchange() =>
        ChangeScene(
            new PresenterModel(Presenter.Shop, new ShopPresenterElementModel(ShopType.Exchange, list.SisterShopId)),
            CreateHeaderHistoryModel(),
            isSimple: false
        );

    /// <summary>It leads back to the team as it is being edited.</summary>
    protected internal override HistoryModel CreateHeaderHistoryModel()
    {
        HistoryModel history = purpose.History();
        int selectedId = list.Selected?.GetIdValue() ?? 0;
        int[] members = [.. scene.SelectTeamUnitIds.Value.Where(id => id != Friend?.UnitId)];
        IPresenterElementsModel? way = history.PresenterElementsModel switch
        {
            PreparetionTopPresenterElementsModel menu => menu with { CharaId = selectedId, AssigndList = members },
            QuestPresenterElementsModel stage when quest is not null => stage with
            {
                BeforeSubPresenterType = QuestSubPresenterType.TeamTop,
                CharaId = selectedId,
                AssigndList = members,
                AssigndSisterList = quest.SelectTeamSisterIds.Value,
                Borrowed = list is TeamCharaListModel ? null : quest.RentalUnitData,
                SisterSelectIndex = quest.SelectSisterIndex,
                SelectSisterId = quest.SelectSisterId,
                SisterRentalCount = quest.SisterRentalLimitCount,
                IsUnlimitedSisterRental = quest.IsUnlimitedSisterRental,
            },
            var other => other,
        };
        return new HistoryModel(history.Presenter, way);
    }
}

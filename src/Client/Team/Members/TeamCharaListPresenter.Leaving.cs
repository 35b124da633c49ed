namespace VEM.Team;

// Leaving the list: back to the team, to a detail page, or to the exchange for sisters.
public sealed partial class TeamCharaListPresenter
{
    TeamCharaFriendData? Friend => (list as TeamCharaListModel)?.FriendChara;

    /// <summary>Stores who is borrowed, and from whom. The world raid needs this to save the team.</summary>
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

    /// <param name="pages">The ids of all members to which the detail page can turn.</param>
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

    /// <summary>
    /// Removes the borrowed member before the player leaves the list. Only ids are kept, and the player's own character with the same id
    /// would replace her.
    /// </summary>
    void DismissFriend()
    {
        if (Friend is { } friend)
            list.TakeOut(friend.Index);
        NoteFriend(null);
    }

    /// <summary>Returns the history entry that leads back to this list, with the team as it is edited now.</summary>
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
                WasEmpty = quest.WasEmpty,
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

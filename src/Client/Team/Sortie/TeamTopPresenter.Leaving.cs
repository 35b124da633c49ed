namespace VEM.Team;

// Opening the lists of members and the detail pages, and going back.
public sealed partial class TeamTopPresenter
{
    protected internal override HistoryModel CreateHeaderHistoryModel() => purpose.History();

    protected override async Task BackbuttonAction()
    {
        if (Family is null)
            await LeaveFor(Presenter.Preaparation, comesBack: false);
        else if (lessonButton is null)
            Family.GoBack();
    }

    public Task Leave(PresenterModel next, HistoryModel? back) => ChangeScene(next, back);

    Task SelectSister(int place)
    {
        host.SetUnitIdValue(0);
        // If both places are empty, both ids are 0, and `IndexOf` returns the first place.
        int[] ids = [.. model.Shown.Sisters.Select(sister => sister.GetIdValue())];
        (host.SelectSisterId, host.SelectSisterIndex) = (ids[place], Array.IndexOf(ids, ids[place]));
        quest?.SisterRentalLimitCount = model.SisterRentalCount;
        quest?.IsUnlimitedSisterRental = model.IsUnlimitedSisterRental;
        return SelectMembers(TeamPage.Sisters);
    }

    Task SelectCharacters(int place)
    {
        UnitModel held = model.Shown.Units[place];
        host.ReplacedUnitId = held.GetIdValue();
        // The list has no row for an empty place or a borrowed member. It then begins with the last own member, not with somebody who isn't
        // in the team.
        host.SetUnitIdValue((IsOwn(held) ? held : model.Shown.Members.LastOrDefault(IsOwn))?.GetIdValue() ?? 0);
        return SelectMembers(TeamPage.Members);
    }

    Task SelectMembers(TeamPage list)
    {
        host.WasEmpty = null;
        host.SelectTeamUnitIds.Value = [.. model.Shown.Units.Select(unit => unit.GetIdValue())];
        // The screen with the list of characters saves the whole team, so it needs all saved sisters, even a borrowed one that the team
        // menu hides.
        host.SelectTeamSisterIds.Value =
            list == TeamPage.Members
                ? model.Shown.SavedSisters
                : [.. model.Shown.Sisters.Select(sister => new SisterRequestEntity(sister.GetIdValue(), sister.IsRental ? 1 : 0))];
        host.SelectListType = list == TeamPage.Sisters ? eSelectListType.Sister : eSelectListType.Main;
        purpose.Open(list);
        return Task.CompletedTask;
    }

    void GotoDetail(UnitType kind, RosterEntry held)
    {
        if (!IsOwn(held))
            return;
        PlaySe(Se.Select);
        bool isSister = kind == UnitType.Sister;
        TeamPage detail = isSister ? TeamPage.SisterDetail : TeamPage.Detail;
        IEnumerable<RosterEntry> row = isSister ? model.Shown.Sisters : model.Shown.Units;
        (host.SelectUnitType, host.SelectListType) = (kind, isSister ? eSelectListType.Sister : eSelectListType.Main);
        host.SelectCharaUnitIds = [.. row.Where(IsOwn).Select(entry => entry.GetIdValue())];
        host.SetUnitIdValue(held.GetIdValue());
        purpose.Open(detail);
    }

    static bool IsOwn(RosterEntry entry) => entry.GetIdValue() > 0 && entry is not ({ IsRental: true } or UnitModel { FriendUserId: > 0 });
}

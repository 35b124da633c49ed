namespace VEM.Team;

/// <summary>
/// The list of members, in the team menu and before a quest. The scene's model determines whether the player chooses characters, sisters,
/// or characters to lend. Changes go into the scene's model immediately, and to the server when the player accepts.
/// </summary>
[SubScreen(TeamSubPresenterType.SelectChara, Layout)]
[SubScreen(TeamSubPresenterType.SelectSister, Layout)]
public sealed partial class TeamCharaListPresenter(TeamListView page, TeamSelection scene, QuestRootModel? quest = null)
    : PresenterBase(null, page)
{
    public const string Layout = "Assets/Prefabs/View/Team/TeamListView.prefab";
    const int JoiningVoice = 46;

    TeamPurpose purpose = null!;
    TeamListModel list = null!;

    protected override async Task Setup()
    {
        purpose = TeamPurpose.Of(this, scene);
        TeamUnitListEntity everyone = (await purpose.Teams.Members()).result;
        bool isForLending = scene.SelectListType == eSelectListType.Rental;
        string teamName = isForLending ? "貸し出し中のOrvane" : await FetchTeamName();
        await purpose.Enter();
        StopIfOver();

        bool isForSisters = scene.SelectListType == eSelectListType.Sister;
        list = CreateList();
        list.InjectData(everyone, purpose.IsBonusOff, scene.UnitId.CurrentValue);
        FooterController.InjectData(quest is null || isForSisters ? FooterBtnType.Preparation : FooterBtnType.Quest);
        subTutorialType = isForLending ? SubTutorialSceneType.RentalCharaList : SubTutorialSceneType.Team;
        ShowHeader();
        await EaseFrame();
        page.InitSelectMode(
            list,
            teamName,
            quest is null ? null : (quest.SisterRentalLimitCount, quest.IsUnlimitedSisterRental),
            scene.MembersPosition ?? 1
        );
        scene.MembersPosition = null;
        await Clock.Until(page.IsIconComplete, Gone);
    }

    TeamListModel CreateList() =>
        scene.SelectListType switch
        {
            eSelectListType.Sister => new TeamSisterListModel(scene),
            eSelectListType.Rental => new TeamLendingListModel(scene, quest!.SelectRentalCharaIndex),
            _ => new TeamCharaListModel(scene, purpose.HidesAttribute ? UnitFilterType.Attribute : null, quest?.RentalUnitData),
        };

    /// <summary>Returns the team's name, or "" if it can't be fetched: the list also works without it.</summary>
    async Task<string> FetchTeamName()
    {
        TeamListItemEntity[] teams = [];
        await Attempt(async () => teams = (await purpose.Teams.List()).result.team_list);
        return (teams.FirstOrDefault(team => team.team_id == scene.TeamId.Value) ?? teams.FirstOrDefault())?.team_name ?? "";
    }

    void ShowHeader() => HeaderController.InjectData(useBackBtn: true, list.Title, useHeaderElements: false, isHelpButton: true);

    protected override void SubscribeTriggers()
    {
        // A row takes the marked member's place. It may lie where the player has tapped that member.
        On(page.list.OnClickList.WithoutDoubles().Where(_ => !page.Guard.IsContinued), TapRow, Se.Select);
        On(page.list.CurrentList.OnHold_S.Where(_ => list.ListTab == TeamListModel.OwnTab), HoldRow, Se.Select);
        On(page.list.OnClickListTab, ChangeListTab, Se.Select);
        On(page.list.OnClickFilter, AskSettings, Se.Select);
        On(page.list.OnClickOrder, () => Apply(list.Settings.Reversed()), Se.Select);

        On(page.assigneds.OnClick, TakeOut, Se.Select);
        On(page.assigneds.OnClickEmpty.Where(_ => list is { EditedPlace: null, MarkedPlace: not null }), RemoveMark, Se.Select);
        On(page.assigneds.OnHold.Where(place => list.Members[place] is { IsRental: false }), HoldMember, Se.Select);
        On(page.assigneds.OnDragBegin, Drag);
        On(page.OnDragRows, DragRow);

        On(page.status.OnClickTab, page.status.ShowTab, Se.Select);
        On(page.status.OnClickSkillBtn, OpenSkills, Se.Select);
        On(page.status.equip.OnClickEquip, ChooseEquip, Se.Decide);
        On(page.status.equip.OnHoldEquip, GotoEquipStrengthen, Se.Decide);

        On(page.OnClick(TeamListButtonType.Cancel), BackbuttonAction, Se.Cancel);
        On(page.OnClick(TeamListButtonType.Accept), () => TeamAccept(list.Selected), Se.Decide);
        On(page.OnClick(TeamListButtonType.TeamOut), () => TeamAccept(chosen: null), Se.Cancel);
        On(page.OnClickToShop, () => GoToExchange(list.SisterShopId, isSimple: false), Se.Decide);
    }

    protected override Task AfterOpen() => ShowSubTutorial();

    // The rows -----------------------------------------------------------------------------------------------------

    void TapRow(CustomEventData touch)
    {
        if (list.RowOf(touch) is not { } row)
            return;
        list.Select(row);
        if (list.Pick(row))
            Speak(row);
        else if (list.Hindrance(row) is { } reason)
            OpenSimplePopup(reason);
        page.Redraw(list);
    }

    static void Speak(RosterEntry who) => SoundManager.Instance.PlayVoice(JoiningVoice, who.GetIdValue(), channel: 0);

    void ChangeListTab(int tab)
    {
        list.ChangeTab(tab);
        page.ShowRows(list);
    }

    async Task AskSettings()
    {
        if (await AskListSettings(list.Choices, list.Settings) is { } chosen)
            Apply(chosen);
    }

    void Apply(ListSettings settings)
    {
        list.Apply(settings);
        page.ShowRows(list);
    }

    Task OpenSkills() =>
        list.Selected is UnitModel unit ? Ask<PopupSkillDetailPresenter>(new PopupSkillDetailModel(unit.Skills)) : Task.CompletedTask;

    // The team -----------------------------------------------------------------------------------------------------

    void TakeOut(int place)
    {
        list.TakeOut(place);
        page.Redraw(list);
    }

    void RemoveMark()
    {
        ((TeamCharaListModel)list).RemoveMark();
        page.Redraw(list);
    }

    /// <summary>
    /// Handles the dragging of a member. If the member is dropped on another one, the two swap places. If the member is dropped on a row,
    /// the row's character takes the place.
    /// </summary>
    async Task Drag(int place)
    {
        if (list is not TeamCharaListModel { EditedPlace: null } team || team.Members[place] is not { } member)
            return;
        Vector2 drop = await page.Carry(member, place, Gone);
        if (page.assigneds.MemberAt(drop) is { } other)
            team.Swap(place, other);
        else if (page.list.RowAt(drop) is { } row && team.Put(place, row))
            Speak(row);
        page.Redraw(list);
    }

    /// <summary>
    /// Handles the dragging of a row out of the list: its character fills the place where it is dropped. If the list can scroll, that place
    /// must be empty or marked, so that nobody is replaced by accident while the player scrolls.
    /// </summary>
    async Task DragRow(PointerEvent finger)
    {
        if (list is not TeamCharaListModel { EditedPlace: null } team || page.list.RowAt(finger.PressPosition) is not { } row)
            return;
        if (await page.Carry(row, finger, Gone) is not { } drop || page.assigneds.PlaceAt(drop) is not { } place)
            return;
        bool isFree = !page.CanScroll || team.Members[place] is null || place == team.MarkedPlace;
        if (isFree && TeamCharaListModel.CanFight(row) && team.Put(place, row))
            Speak(row);
        page.Redraw(list);
    }

    async Task TeamAccept(RosterEntry? chosen)
    {
        if (list is TeamLendingListModel lending)
        {
            var (place, unitId) = lending.ChangeFor(chosen);
            await purpose.Lend(place, unitId);
        }
        else
            await SaveTeam(chosen);
        await BackbuttonAction();
    }

    async Task SaveTeam(RosterEntry? chosen)
    {
        list.Settle(chosen);
        page.Redraw(list);
        if (list is TeamCharaListModel)
            NoteFriend(Friend);
        await purpose.Teams.Save(
            scene.TeamId.Value,
            [.. scene.SelectTeamUnitIds.Value.Where(id => id != 0)],
            [.. scene.SelectTeamSisterIds.Value.Where(entry => entry.sister_unit_id != 0)]
        );
    }
}

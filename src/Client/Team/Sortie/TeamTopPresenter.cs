namespace VEM.Team;

/// <summary>
/// The sortie screen, which shows one team at a time and the stage that it will fight. In the team menu it has no stage. Whatever differs
/// between kinds of quests is in their <see cref="QuestFamily"/>.
/// </summary>
[SubScreen(TeamSubPresenterType.Top, "Assets/Prefabs/View/Team/Sortie/MenuTeamTop.prefab")]
[SubScreen(TeamSubPresenterType.Tutorial, "Assets/Prefabs/View/Team/Sortie/QuestTeamTop.prefab")]
public sealed partial class TeamTopPresenter(TeamTopModel model, TeamTopView view, TeamSelection host, QuestRootModel? quest = null)
    : PresenterBase<TeamTopModel, TeamTopView>(model, view),
        ISortie
{
    TeamPurpose purpose = null!;

    /// <summary>The kind of quest; null in the team menu.</summary>
    QuestFamily? Family => purpose as QuestFamily;

    TeamModel ISortie.Team => model.Shown;
    TeamTopView ISortie.View => view;

    protected override async Task Setup()
    {
        purpose = TeamPurpose.Of(this, host);
        model.StatusIsActive = false;
        lessonButton = Family?.Lesson is null ? null : TeamTopButtonType.Auto;
        view.Reset(purpose.ScreenType);
        await Task.WhenAll(purpose.Enter(), FetchAll());
        StopIfOver();
        bool isFree = lessonButton is null;
        TextType title = Family is null ? TextType.EDIT_TEAM : TextType.SORITE_TEAM;
        HeaderController.InjectData(
            RepositoryClient.Envelope!.user_data,
            useBackBtn: isFree,
            title,
            useHeaderElements: isFree,
            isHelpButton: isFree
        );
        await Task.WhenAll(DrawTeam(), DrawStage());
    }

    async Task FetchAll()
    {
        if (Family is { } family && !await Attempt(() => FetchStage(family)))
            LeaveClosedStage(family);
        await FetchTeams(purpose.WantedTeamId);
        if (model.Teams.Count < 2)
            view.Layout.Show(SortiePart.Tabs, isShown: false);
    }

    async Task FetchStage(QuestFamily family)
    {
        view.Layout.UpdateStateButton(family.LowerRow);
        if (!await family.HasArrows())
            view.Layout.Show(SortiePart.StageArrows, isShown: false);
        await family.Choose(family.Current);
    }

    /// <summary>
    /// Leads to the list of stages when the server has refused the stage, for example because its event has ended. After a battle, there is
    /// no previous sub-screen that could come back.
    /// </summary>
    void LeaveClosedStage(QuestFamily family)
    {
        StopIfOver();
        if (lessonButton is null)
            family.GoBack();
        Abandon();
    }

    async Task FetchTeams(int teamId)
    {
        TeamListRepository list = await purpose.Teams.List();
        model.InjectData(list.result, teamId, dropsBorrowed: Family is null, purpose.IsBonusOff);
    }

    protected override void SubscribeTriggers()
    {
        // Hide the guide and the campaign button only now: the previous screen, to which they belong, was visible until here.
        quest?.UseChara.Value = false;
        quest?.UseCampaignBtn.Value = false;
        On(view.OnClickBtn.Where(button => button == (lessonButton ?? button)), Press);
        if (lessonButton is not null)
            return;
        On(view.Team.OnClickTab, TurnTo, Se.Select);
        On(view.Team.OnClickTeam, SelectCharacters, Se.Decide);
        On(view.Team.OnClickSister, SelectSister, Se.Decide);
        On(view.Team.OnHoldChara, place => GotoDetail(UnitType.Chara, model.Shown.Units[place]));
        On(view.Team.OnHoldSister, place => GotoDetail(UnitType.Sister, model.Shown.Sisters[place]));
        On(view.OnClickAutoSell, OpenSettingsPopup, Se.Select);
        if (Family is not { } family)
            return;
        On(view.Stage.OnClickDetail, () => OpenStageDetailPopup(family), Se.Decide);
        On(view.Stage.OnClickEnemy, enemy => OpenEnemyDetail(enemy, family), Se.Select);
        On(view.Stage.OnClickReward, reward => OpenRewardDetail(RewardDetail.Of(reward)), Se.Select);
        Bind(HeaderController.GetModel().Stamina.Count, _ => Redraw());
        family.SubscribeTriggers(this);
    }

    Task Press(TeamTopButtonType button)
    {
        PlaySe(SoundOf(button));
        return Family?.Press(button, this)
            ?? button switch
            {
                TeamTopButtonType.Left => TurnTo(model.Page - 1),
                TeamTopButtonType.Right => TurnTo(model.Page + 1),
                TeamTopButtonType.Status => TurnStatus(),
                TeamTopButtonType.SisterDetail => ShowSisters(),
                TeamTopButtonType.Name => Rename(),
                TeamTopButtonType.Copy => Copy(),
                TeamTopButtonType.Auto => lessonButton is null
                    ? FormTeam(new(purpose.AutoGroups, purpose.OffersBonusChoice && model.AutoIsEffect))
                    : FormTeamInLesson(),
                _ when Family is { } family => PressForStage(button, family),
                _ => TestMessage(),
            };
    }

    async Task ShowSisters()
    {
        int answer = (await Ask<PopupSisterSkillDetailPresenter>(new PopupSisterSkillDetailModel(model.Shown.Sisters))).BtnId;
        if (answer >= PopupSisterSkillDetailModel.FirstPlace)
            await SelectSister(answer - PopupSisterSkillDetailModel.FirstPlace);
    }

    static string SoundOf(TeamTopButtonType button) =>
        button switch
        {
            TeamTopButtonType.Skip or TeamTopButtonType.Boost => Se.Go,
            TeamTopButtonType.Name or TeamTopButtonType.Copy or TeamTopButtonType.Status or TeamTopButtonType.DamageRewards => Se.Select,
            TeamTopButtonType.Left or TeamTopButtonType.Right or TeamTopButtonType.StageLeft or TeamTopButtonType.StageRight => Se.Select,
            _ => Se.Decide,
        };

    protected override Task Open() => Task.WhenAll(FooterController.Hide(), OpenScene(isFooter: false));

    protected override async Task AfterOpen()
    {
        if (lessonButton is not null)
        {
            Gone.Register(Tutorial.HideAll);
            await PointAtLessonButton();
            return;
        }
        await ShowSubTutorial(Family is null ? SubTutorialSceneType.Team : SubTutorialSceneType.SortieTeam);
        await (Family?.AfterOpen(this) ?? Task.CompletedTask);
    }

    // The shown team -----------------------------------------------------------------------------------------------

    /// <returns>Completes when the portraits are loaded.</returns>
    Task DrawTeam(bool countsUp = false)
    {
        host.TeamId.Value = model.Shown.Id;
        NoteBorrowedMember();
        Redraw();
        view.Team.UpdateRentals(Family is null ? null : model);
        return view.Team.Show(model, countsUp);
    }

    void NoteBorrowedMember()
    {
        UnitModel? borrowed = model.Shown.Members.LastOrDefault(unit => unit.FriendUserId > 0);
        quest?.SetRentalUnitData(borrowed?.GetIdValue() ?? 0, borrowed?.FriendUserId ?? 0, index: 0);
    }

    Task TurnTo(int page)
    {
        model.TurnTo(page);
        purpose.SavedTeamId = model.Shown.Id;
        // Don't wait for the pictures, so that the player can turn to the next team immediately.
        DrawTeam().Forget();
        return Task.CompletedTask;
    }

    Task TurnStatus()
    {
        model.StatusIsActive = !model.StatusIsActive;
        view.Team.UpdateActiveStatus(model.StatusIsActive);
        return Task.CompletedTask;
    }

    async Task OpenSettingsPopup()
    {
        await AttendSettings(PopupConfigPresenterType.Team, [SoundManager.Instance.CurrentBgmChannel + 1]);
        view.UpdateAutoSell();
    }
}

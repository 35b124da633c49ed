namespace VEM.Team;

// Editing a team without leaving the screen: its name, copies, automatic formation, and the tutorial's lesson about it.
public sealed partial class TeamTopPresenter
{
    /// <summary>
    /// The delay before the guide praises a newly formed team. Her speech balloon would cover the team's power while it counts up.
    /// </summary>
    static readonly TimeSpan beforePraise = TimeSpan.FromSeconds(1.2);

    /// <summary>The only button that works in a lesson; null outside lessons.</summary>
    TeamTopButtonType? lessonButton;

    static TutorialManager Tutorial => GameManager.Instance.TutorialManager;

    async Task Rename()
    {
        var form = new PopupChangeTeamNameModel(model.Shown.Name);
        if ((await Ask<PopupChangeTeamNamePresenter>(form)).BtnId != DialogButton.Yes)
            return;
        await purpose.Teams.Rename(model.Shown.Id, form.TeamName);
        model.Shown.Name = form.TeamName;
        view.Team.UpdateTeamName(form.TeamName);
    }

    async Task Copy()
    {
        var list = new PopupTeamListModel(model.Teams, model.Shown.Id);
        await Ask<PopupTeamListPresenter>(list);
        if (list.IsCopied)
            await FetchTeams(model.Shown.Id);
    }

    /// <returns>Whether a team has been formed.</returns>
    async Task<bool> FormTeam(PopupTeamAutoModel form)
    {
        if ((await Ask<PopupTeamAutoPresenter>(form)).BtnId != DialogButton.Yes)
            return false;
        if (form.IsTutorial)
            Tutorial.HideAll();
        var criteria = new AutoCriteria(
            form.GetSelectedAttributes(),
            form.GetSelectCamp(),
            form.GetSelectAttack(),
            form.GetSelectAffiliation(),
            form.UseEffect
        );
        TeamListItemEntity formed = await purpose.Teams.Auto(model.Shown.Id, criteria);
        if (purpose.OffersBonusChoice)
            model.AutoIsEffect = form.UseEffect;
        await ShowTeam(formed);
        return true;
    }

    public Task ShowTeam(TeamListItemEntity saved)
    {
        model.UpdateTeamData(saved);
        return DrawTeam(countsUp: true);
    }

    async Task FormTeamInLesson()
    {
        Tutorial.HideAll();
        var form = new PopupTeamAutoModel(purpose.AutoGroups)
        {
            IsTutorial = true,
            IsInvalidAttrBtn = true,
            Opened = () => Tutorial.Point(Family!.Lesson!.Confirm).Forget(),
        };
        // If the player cancels or the server refuses, the lesson's button stays the same, so the formation is offered again.
        await Attempt(async () =>
        {
            if (!await FormTeam(form))
                return;
            lessonButton = TeamTopButtonType.Start;
            await Clock.Delay(beforePraise, Gone);
        });
        await PointAtLessonButton();
    }

    Task PointAtLessonButton()
    {
        StopIfOver();
        view.AllButtonInteractable(lessonButton!.Value);
        return Tutorial.Point(lessonButton == TeamTopButtonType.Auto ? Family!.Lesson!.Auto : Family!.Lesson!.Start);
    }
}

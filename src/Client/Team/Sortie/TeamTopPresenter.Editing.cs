namespace VEM.Team;

// What changes a team without leaving the screen: its name, a copy, an automatic formation, and the tutorial's lesson of that.
public sealed partial class TeamTopPresenter
{
    /// <summary>In a lesson, the one button that answers.</summary>
    TeamTopButtonType? lessonButton;

    static TutorialManager Tutorial => GameManager.Instance.TutorialManager;

    /// <returns>None unless the player has confirmed.</returns>
    async Task<string?> AskName(string current)
    {
        await TestMessage();
        return null;
    }

    /// <summary>Offers <c>purpose.AutoGroups</c>, beginning with <c>model.AutoIsEffect</c>; in a lesson only the confirmation answers.</summary>
    /// <returns>None unless the player has confirmed.</returns>
    async Task<AutoCriteria?> AskCriteria() =>
        await CheckDialogPopup("おまかせ編成", "戦力の高い順にチームを編成しますか？") ? new([], [], [], [], model.AutoIsEffect) : null;

    /// <summary>Lets the player save the shown team over others.</summary>
    Task OfferCopy() => TestMessage();

    async Task Rename()
    {
        if (await AskName(model.Shown.Name) is not { } name)
            return;
        await purpose.Teams.Rename(model.Shown.Id, name);
        model.Shown.Name = name;
        view.Team.UpdateTeamName(name);
    }

    async Task Copy()
    {
        await OfferCopy();
        await FetchTeams(model.Shown.Id);
    }

    /// <returns>Whether a team has been formed.</returns>
    async Task<bool> FormTeam()
    {
        if (await AskCriteria() is not { } criteria)
            return false;
        TeamListItemEntity formed = await purpose.Teams.Auto(model.Shown.Id, criteria);
        model.AutoIsEffect = criteria.PrefersBonus;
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
        await Teach(Family!.Lesson!.Confirm);
        // However else it ends, the formation is offered again.
        await Attempt(async () => lessonButton = await FormTeam() ? TeamTopButtonType.Start : lessonButton);
        await PointAtLessonButton();
    }

    Task PointAtLessonButton()
    {
        StopIfOver();
        view.AllButtonInteractable(lessonButton!.Value);
        return Teach(lessonButton == TeamTopButtonType.Auto ? Family!.Lesson!.Auto : Family!.Lesson!.Start);
    }

    static Task Teach(int message) => Task.WhenAll(Tutorial.ShowMessageBox(message), Tutorial.ShowCursor(message));
}

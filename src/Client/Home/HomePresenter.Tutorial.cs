using static VEM.Tutorial.ITutorialManageModel;

namespace VEM.Home;

// During the tutorial, the player comes to the home screen twice. Each time, the guide says something and points at a button of the footer.
// Only this button works.
public sealed partial class HomePresenter
{
    /// <param name="Message">The number of the guide's message. It also decides where the guide's cursor points.</param>
    sealed record GuidedStop(int Message, FooterBtnType Button, Presenter Next);

    readonly bool isGuided = Tutorial.IsProgression();

    static TutorialManager Tutorial => GameManager.Instance.TutorialManager;

    static GuidedStop? Stop =>
        (Progress)Tutorial.GetCurrentProgress() switch
        {
            Progress.Prologue_4 => new(Message: 9, FooterBtnType.Gacha, Presenter.Gacha),
            Progress.LoginBonus => new(Message: 10, FooterBtnType.Quest, Presenter.Quest),
            _ => null,
        };

    protected override bool HasShell => !isGuided;

    async Task Guide()
    {
        GuidedStop stop = Stop!;
        await Tutorial.Tell([stop.Message], Gone);
        // Show the help pages when the guide is on the home screen for the last time.
        if (stop.Next == Presenter.Quest)
            await ShowSubTutorial();
        await Tutorial.ShowCursor(stop.Message);
    }

    async Task FollowGuide(FooterBtnType button)
    {
        GuidedStop stop = Stop!;
        bool isSimple = stop.Next != Presenter.Gacha;
        Tutorial.HideAll();
        await ShowLoading(isSimple);
        if (!await Tutorial.UpdateProgress())
            return;
        FooterController.SetSelectedFooter(button);
        if (isSimple)
            await Task.WhenAll(FadeOut(), FooterController.Hide(), HeaderController.Hide());
        await LeaveFor(stop.Next, comesBack: false, isSimple: isSimple);
    }
}

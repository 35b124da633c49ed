namespace VEM.Home;

// Help, support and information.
public sealed partial class HomePresenter
{
    /// <summary>Shows the news. Afterwards the screen answers again, and its button tells whether some are still unread.</summary>
    async Task OpenInfomation()
    {
        var news = new PopupInformationModel(PopupLayer.First, [0], ["SE_2004"], true);
        await Answer(await PopupController.Show<PopupInformationPresenter>(news, true));
        if (
            await RepositoryClient.Get<RequestBase, InfoNewCheckRepository>(ApiName.InfoNewCheck, new RequestBase()) is
            { result: var unread }
        )
            model.Buttons[(int)HomeBtnType.Information].SetBadged(unread.is_batch > 0);
        StopIfOver();
        SubscribeTriggers(view);
    }

    async Task HelpPopup(IPopupData menu)
    {
        var help = new PopupHelpModel(PopupLayer.First, [0], ["SE_2004"], true);
        await Ask<PopupHelpPresenter>(help);
        BackToMenu(menu);
    }

    /// <summary>Opens the platform's form for questions.</summary>
    async Task SupportAction(IPopupData menu)
    {
        var closed = new TaskCompletionSource();
        GameManager.Instance.KavSDKManager.OpenMenu(VEM.Title.Menu.Inquiry, _ => closed.TrySetResult());
        await closed.Task;
        StopIfOver();
        BackToMenu(menu);
    }
}

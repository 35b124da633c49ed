namespace VEM.Title;

// The title's menu. It stays open below what its buttons open, and takes one touch at a time.
public sealed partial class TitlePresenter
{
    Task OnClickLinkBtn() => OpenDataLinkAttentionPopup();

    async Task OnClickMenuBtn()
    {
        int[] ids = [.. Enum.GetValues<PopupTitleMenuModelButtons>().Cast<int>()];
        string[] sounds = [.. ids.Select(id => id <= (int)PopupTitleMenuModelButtons.CloseBtn ? "SE_2004" : "SE_2003")];
        var menu = new PopupMenuModel(PopupLayer.First, ids, sounds, false);
        IPopupData? answer = await Answer(await PopupController.Show<PopupTitleMenuPresenter>(menu));
        while (answer is not null && Open((PopupTitleMenuModelButtons)answer.BtnId) is { } entry)
        {
            await entry;
            StopIfOver();
            answer = await Answer(PopupController.Resubscribe(answer));
        }
        await PopupController.Hide(answer, true);
        SubscribeTriggers(view);
    }

    /// <returns>Ends when the menu may be used again; none for whatever closes it.</returns>
    Task? Open(PopupTitleMenuModelButtons button) =>
        button switch
        {
            PopupTitleMenuModelButtons.Infomation => OpenInfomationPopup(),
            PopupTitleMenuModelButtons.CashClear => CashClearAction(),
            PopupTitleMenuModelButtons.Support => SupportAction(),
            PopupTitleMenuModelButtons.AccountDelete => OpenAccountDelete(),
            PopupTitleMenuModelButtons.Agreement => AgreePopup_menu(),
            _ => null,
        };

    async Task OpenInfomationPopup()
    {
        var news = new PopupInformationModel(PopupLayer.First, [0], ["SE_2004"], false);
        IPopupData? answer = await Answer(await PopupController.Show<PopupInformationPresenter>(news, true));
        PlaySe("SE_2004");
        await PopupController.Hide(answer, true);
    }

    /// <summary>The platform's form for questions.</summary>
    static Task SupportAction()
    {
        var closed = new TaskCompletionSource();
        GameManager.Instance.KavSDKManager.OpenMenu(VEM.Title.Menu.Inquiry, _ => closed.TrySetResult());
        return closed.Task;
    }

    async Task AgreePopup_menu()
    {
        var terms = new PopupConsentModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true)
        {
            TemplateName = "PopupConsentView_menu",
        };
        await Answer(await PopupController.Show<PopupConsentPresenter>(terms));
    }
}

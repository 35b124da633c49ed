namespace VEM.Gacha;

public sealed class PopupGachaDetailView : PopupPageView
{
    [FromTemplate]
    TabView tabView = null!;

    [FromTemplate]
    ListView extraView = null!;

    [FromTemplate]
    VEMTextLabel noteText = null!;

    public Observable<int> OnClickTab => tabView.OnClick;

    /// <summary>The page stays out of sight while the window grows.</summary>
    public Task Fill(PopupGachaDetailModel detail)
    {
        extraView.Initialize(detail.ExtraListModel);
        noteText.SetText(detail.GachaNoteText);
        ShowTab(detail.PopTab);
        OpenedCallBack = ShowPage;
        return LoadPage(detail.GachaWebViewURL, isShow: false);
    }

    public void ShowTab(TabModel tabs)
    {
        var tab = (GachaDetailTabType)tabs.GetSelectedTabValue();
        tabView.Show(tabs);
        SetPageActive(tab == GachaDetailTabType.Content);
        noteText.Object.SetActive(tab == GachaDetailTabType.Note);
        extraView.Object.SetActive(tab == GachaDetailTabType.Extra);
        extraView.GetScrollRect().VerticalPosition = 1;
    }
}

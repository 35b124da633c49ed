namespace VEM.Gacha;

public sealed class PopupGachaRateView : ScrollingPopupView
{
    readonly ListModel rows = new(CustomeEventType.Click);

    [FromTemplate]
    TabView stepTabView = null!;

    [FromTemplate]
    TabView numTabView = null!;

    /// <summary>Stands in the place of a single band's tab; its parent is its frame.</summary>
    [FromTemplate]
    VEMTextLabel defaultNumTabText = null!;

    /// <summary>The highest rarity first.</summary>
    [FromTemplate]
    VEMTextLabel[] rateTexts = [];

    [FromTemplate]
    ListView rateListView = null!;

    public Observable<int> OnClickStepTab => stepTabView.OnClick;
    public Observable<int> OnClickNumTab => numTabView.OnClick;

    public void Draw(PopupGachaRateModel rates)
    {
        using TabModel steps = rates.StepTab;
        using TabModel bands = rates.NumTab;
        ShowBar(stepTabView, steps);
        defaultNumTabText.Object.Parent!.SetActive(!ShowBar(numTabView, bands));
        defaultNumTabText.SetText(bands.GetTabsValue().FirstOrDefault()?.Text ?? "");
        foreach (var (i, label) in rateTexts.Index())
            label.SetText(FormattableString.Invariant($"{rates.RareRateList.ElementAtOrDefault(i):f2}%"));

        bool isFirst = rows.ListItems.Count == 0;
        rows.SetListItems([.. rates.Rows]);
        if (isFirst)
            rateListView.Initialize(rows);
        else
            rateListView.UpdateView(rows, isReset: true);
        rateListView.GetScrollRect().StopMovement();
    }

    /// <returns>Whether there is anything to choose.</returns>
    static bool ShowBar(TabView bar, TabModel tabs)
    {
        bool isChoice = tabs.GetTabsValue().Count > 1;
        bar.Object.SetActive(isChoice);
        if (isChoice)
            bar.Show(tabs);
        return isChoice;
    }
}

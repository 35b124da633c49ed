namespace VEM.Gacha;

/// <summary>
/// The rates of a gacha. A gacha can have several steps with different rates. Within a step, the last draw can also have different rates.
/// The popup shows one group of draws with the same rates at a time.
/// </summary>
public sealed class PopupGachaRateModel(GachaRateListResultEntity rates) : ReadingPopupModel
{
    const int Column = 3;

    // The indices of the selected step, and of the selected group of draws within it.
    int step;
    int band;

    GachaStepByDetails[] Bands => rates.rate_list.ElementAtOrDefault(step)?.step_by_details ?? [];
    GachaCountByDetails[] Blocks => Bands.ElementAtOrDefault(band)?.count_by_details ?? [];

    public TabModel StepTab => TabModel.Of([.. rates.rate_list.Select((_, i) => $"{i + 1}STEP目")], step);
    public TabModel NumTab => TabModel.Of([.. Bands.Select(BandText)], band);

    /// <summary>The rate of each rarity in percent, starting with the highest rarity.</summary>
    public float[] RareRateList => [.. Blocks.Select(block => block.rarity_rate)];

    /// <summary>The rows of the list: for each rarity a heading, followed by rows of characters.</summary>
    public IEnumerable<PopupGachaSubRateListItemModel> Rows =>
        Blocks.SelectMany(block =>
            block.unit_list.Chunk(Column).Prepend([]).Select(units => new PopupGachaSubRateListItemModel(block.rarity, units))
        );

    /// <summary>Selects a step, and the first group of draws within it.</summary>
    public void SelectStep(int index) => (step, band) = (index, 0);

    public void SelectBand(int index) => band = index;

    string BandText(GachaStepByDetails each, int index) =>
        index == Bands.Length - 1 ? $"{each.count}回目" : $"{1 + Bands.Take(index).Sum(before => before.count)}～{each.count}回目";
}

[FromTemplate]
public sealed class PopupGachaRateView : ScrollingPopupView
{
    readonly ListModel rows = new(CustomeEventType.Click);

    TabView stepTabView = null!;
    TabView numTabView = null!;

    /// <summary>The label that replaces the tabs if there is only one group of draws. Its parent is the frame around it.</summary>
    VEMTextLabel defaultNumTabText = null!;

    /// <summary>The rate of each rarity, starting with the highest rarity.</summary>
    VEMTextLabel[] rateTexts = [];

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

    /// <returns>Whether there are several tabs to choose from. If not, the bar is hidden.</returns>
    static bool ShowBar(TabView bar, TabModel tabs)
    {
        bool isChoice = tabs.GetTabsValue().Count > 1;
        bar.Object.SetActive(isChoice);
        if (isChoice)
            bar.Show(tabs);
        return isChoice;
    }
}

/// <summary>Lists the probability to draw each character.</summary>
public sealed class PopupGachaRatePresenter()
    : PopupPresenterBase<PopupGachaRateModel, PopupGachaRateView>("Assets/Prefabs/Popup/Gacha/PopupGachaRate.prefab")
{
    protected override Task Setup(PopupGachaRateModel model, PopupGachaRateView view)
    {
        view.Draw(model);
        On(view.OnClickStepTab, tab => Select(model.SelectStep, tab), Se.Select);
        On(view.OnClickNumTab, tab => Select(model.SelectBand, tab), Se.Select);
        return view.UpdateView(model);

        void Select(Action<int> select, int tab)
        {
            select(tab);
            view.Draw(model);
        }
    }
}

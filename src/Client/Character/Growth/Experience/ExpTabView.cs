namespace VEM.Character;

/// <summary>
/// The base of the pages for the level and the love level: a gauge, status values, a row for each material, and three buttons.
/// </summary>
[FromTemplate]
public abstract class ExpTabView : Component
{
    protected CharaLevelView lvView = null!;
    GrowthStatusView status = null!;
    MaterialRowView[] itemViews = [];
    ButtonWrapper autoBtn = null!;
    ButtonWrapper resetBtn = null!;
    ButtonWrapper acceptBtn = null!;

    /// <summary>The effect that is played if the materials didn't lead to a new level.</summary>
    [FromTemplate]
    public CharaDetailStrengthenEffect CountUpEff { get; private set; } = null!;

    public Observable<Unit> OnClickAuto => autoBtn.OnClick;
    public Observable<Unit> OnClickReset => resetBtn.OnClick;
    public Observable<Unit> OnClickExec => acceptBtn.OnClick;

    /// <summary>Raised with the index of the row whose icon was clicked.</summary>
    public Observable<int> OnClickItemIcon => itemViews.Select((row, index) => row.OnClickIcon.Select(_ => index)).Merge();

    public Observable<(int Row, StrengthenItemViewButtonType Button)> OnClickItemBtn =>
        itemViews.Select((row, index) => row.OnClickBtn.Select(button => (index, button))).Merge();

    public void UpdateView(ExpTabModel tab)
    {
        foreach ((int index, MaterialRowView row) in itemViews.Index())
        {
            row.Object.SetActive(index < tab.Choice.Materials.Count);
            if (row.Object.ActiveSelf)
                row.Show(tab.Choice.Materials[index]);
        }
        UpdateChoice(tab);
    }

    public void UpdateChoice(ExpTabModel tab)
    {
        ExpPreview choice = tab.Choice;
        foreach ((MaterialRowView row, MaterialModel material) in itemViews.Zip(choice.Materials))
            row.ShowChoice(material, canAdd: choice.CanUseCount(material) > 0);
        lvView.UpdatePreview(choice.Now, choice.After);
        status.UpdateView(tab.Status, tab.TempStatus);
        autoBtn.UpdateInteractable(choice.OffersChoice);
        resetBtn.UpdateInteractable(choice.PlusExp > 0);
        acceptBtn.UpdateInteractable(choice.PlusExp > 0);
    }

    public async Task GageAnim(ExpPreview choice)
    {
        using (GameUtility.LoopSe(Se.Gauge))
            await lvView.GageAnim(choice);
    }
}

namespace VEM.Equipment;

public sealed class PopupEquipEnchantChangeView : PopupViewBase
{
    const int ValueOnly = 1;

    [FromTemplate]
    VEMTextLabel titleText = null!;

    [FromTemplate]
    TabView tabView = null!;

    /// <summary>Adorns the rare frame, which has no tabs and stands alone.</summary>
    [FromTemplate]
    SceneObject rareRoot = null!;

    [FromTemplate]
    List<PopupEquipEnchantChangeElementView> elementViews = [];

    [FromTemplate]
    VEMRadioButtonGroup radioButtonGroup = null!;

    [FromTemplate]
    CostListView costs = null!;

    /// <summary>Asks for a row to be chosen.</summary>
    [FromTemplate]
    SceneObject attentionRoot = null!;

    /// <summary>Warns that a value may fall.</summary>
    [FromTemplate]
    SceneObject btnAttentionRoot = null!;

    public Observable<int> OnClickTab => tabView.OnClick;
    public Observable<int> OnClickStatusView => elementViews.Select((row, index) => row.OnClick.Select(_ => index)).Merge();
    public Observable<bool> OnSelectValueOnly => radioButtonGroup.OnSelectedChanged.Select(group => group.SelectedIndex == ValueOnly);

    public void Show(PopupEquipEnchantChangeModel model)
    {
        EnchantTarget target = model.Target;
        titleText.SetText(target.IsRare ? "オーバーエンチャント" : "エンチャント変更");
        rareRoot.SetActive(target.IsRare);
        tabView.Show(model.TabModel);
        tabView.Object.SetActive(!target.IsRare);
        EquipEnchantFrameSkillPairModel[] frames = target.Among(model.Data.Frames);
        foreach (var (index, row) in elementViews.Index())
            row.Show(frames.ElementAtOrDefault(index), target, index);
        radioButtonGroup.UpdateSelected(target.IsValueOnly ? ValueOnly : 0);
        costs.Show(model.Data.CostOf(target));
        attentionRoot.SetActive(target.SelectIndex is not null);
        btnAttentionRoot.SetActive(target is { IsOneFrame: true, IsValueOnly: true });
        btns[Array.IndexOf(model.ButtonIds, (int)EnchantButton.Decision)].UpdateInteractable(model.Data.CanEnchant(target));
    }
}

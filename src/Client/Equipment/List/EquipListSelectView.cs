namespace VEM.Equipment;

/// <summary>The pieces of one part, under the tabs of the parts.</summary>
public sealed class EquipListSelectView : Component
{
    [FromTemplate]
    TabView tabView = null!;

    [FromTemplate]
    VEMTextLabel haveCountText = null!;

    [FromTemplate]
    ButtonWrapper haveExpansionButton = null!;

    [FromTemplate]
    DisplaySettingButtonView dispolaySettingButton = null!;

    [FromTemplate]
    OrderButtonView orderButton = null!;

    [FromTemplate]
    ButtonWrapper strengthenButton = null!;

    [FromTemplate]
    public ListView List { get; private set; } = null!;

    public Observable<EquipPartType> OnClickTab => tabView.OnClick.Select(id => EquipChoices.Parts[id]);
    public Observable<Unit> OnClickExpansion => haveExpansionButton.OnClick;
    public Observable<Unit> OnClickSort => dispolaySettingButton.OnClick;
    public Observable<Unit> OnClickOrder => orderButton.OnClick;
    public Observable<Unit> OnClickStrengthen => strengthenButton.OnClick;

    public void Initialize()
    {
        haveExpansionButton.Initialize();
        dispolaySettingButton.Initialize();
        orderButton.Initialize();
        strengthenButton.Initialize();
    }

    public void UpdateTab(EquipPartType current)
    {
        using var tabs = new TabModel();
        tabs.SetTabsValue([.. EquipChoices.Parts.Select(Tab)]);
        tabView.Show(tabs);

        TabItemModel Tab(EquipPartType part, int id) =>
            new(
                id,
                isUnlocked: true,
                selected: part == current,
                EquipListUtility.GetEquipPartTypeText(part),
                (int)part,
                isGrayOut: false,
                ""
            );
    }

    public void UpdateHaveCount(int current, int max, bool canExpand)
    {
        haveCountText.SetText($"{current}/{max}");
        haveExpansionButton.UpdateInteractable(canExpand);
    }

    public void UpdateSettings(ListSettings settings)
    {
        dispolaySettingButton.SetText(EquipListUtility.GetEquipSortTypeText((EquipSortType)settings.SortType));
        dispolaySettingButton.SetFilterIcon(settings.Filter.IsOn);
        orderButton.SetText(settings.Order);
    }

    public void SetStrengButtonInteractable(bool value) => strengthenButton.UpdateInteractable(value);
}

namespace VEM.Popup;

/// <summary>The settings: a bar of tabs, of which one is shown.</summary>
public sealed class PopupConfigView : PopupViewBase
{
    [FromTemplate]
    TabView tabView = null!;

    [FromTemplate]
    public PopupConfigContentView BattleContent { get; private set; } = null!;

    [FromTemplate]
    public PopupConfigSoundContentView SoundContent { get; private set; } = null!;

    [FromTemplate]
    public PopupConfigContentView GraphicContent { get; private set; } = null!;

    [FromTemplate]
    public PopupConfigTextContentView TextContent { get; private set; } = null!;

    [FromTemplate]
    public PopupConfigEquipAutoSellContentView EquipAutoSell { get; private set; } = null!;

    /// <summary>The id of a clicked tab.</summary>
    public Observable<int> OnClickTab => tabView.OnClick;

    public void InitializeTab(TabModel tabModel) => tabView.Initialize(tabModel.GetTabsValue());

    public void UpdateTab(TabModel tabModel)
    {
        foreach (ITabItemModel tab in tabModel.GetTabsValue())
        {
            tabView.UpdateItemSprite(tab.Id, tab.Selected);
            tabView.UpdateItemText(tab.Id, tab.Text);
            tabView.UpdateIcon(tab.Id, tab.Type);
        }
    }

    public void SetContentActive(PopupConfigType type)
    {
        PopupConfigContentView[] contents = [BattleContent, SoundContent, GraphicContent, TextContent, EquipAutoSell];
        for (int i = 0; i < contents.Length; i++)
            contents[i].Object.SetActive(i == (int)type);
        contents[(int)type].ResetScrollNormalizedPosition();
    }
}

/*
 * Builds the contents of the settings tabs and shows one at a time. BuildRows goes through the
 * settings and adds a row for each to its tab, so the order of the settings decides the row
 * indices. It has to run once, before the presenter binds values and events to the rows. After
 * that, UpdateTab redraws the bar and SetContentActive switches the content.
 */
namespace VEM.Popup;

/// <summary>The view of the settings. It has a bar of tabs, and shows one of them.</summary>
[FromTemplate]
public sealed class PopupConfigView : PopupViewBase
{
    // The indices of the row templates.
    const int Choices = 0;
    const int Volume = 1;
    const int PageSpeed = 2;
    const int Number = 3;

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

    /// <summary>
    /// Its order must match the constants above.
    /// </summary>
    [FromTemplate]
    Template[] rowTemplates = null!;

    /// <summary>
    /// The order must match the numbers of PopupConfigType, from Battle at 0 to Equip at 4, because
    /// the type is used as the index.
    /// </summary>
    PopupConfigContentView[] Contents => [BattleContent, SoundContent, GraphicContent, TextContent, EquipAutoSell];

    /// <summary>Raised when a tab is clicked, with its id.</summary>
    public Observable<int> OnClickTab => tabView.OnClick;

    public void InitializeTab(TabModel tabModel) => tabView.Initialize(tabModel.GetTabsValue());

    public void BuildRows()
    {
        foreach (Setting setting in Setting.All)
        {
            // The first match wins, so a setting with choices gets radio buttons whatever else it
            // has. A slider with a mute key becomes a volume, and a plain number is what remains.
            int kind =
                setting.Choices.Length > 0 ? Choices
                : setting.Mute is not null ? Volume
                : setting.Key == SaveManager.Key.Config_AutoSpeed ? PageSpeed
                : Number;
            Contents[(int)setting.Tab].AddRow(rowTemplates[kind], setting);
        }
    }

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
        // Hides the other contents too, so no separate step is needed for the tab that was open
        // before.
        for (int i = 0; i < Contents.Length; i++)
            Contents[i].Object.SetActive(i == (int)type);
        Contents[(int)type].ResetScrollNormalizedPosition();
    }
}

namespace VEM.Character;

/// <summary>The wall of tall cards under its two tabs, or the panel that stands there when it shows nobody.</summary>
[FromTemplate]
public sealed class CharaListView : SubViewBase
{
    [FromTemplate]
    public UnitListView list { get; private set; } = null!;

    UnownedCharaDisplayView unownedUnitDisplay = null!;
    UnownedCharaDisplayView unownedSisterDisplay = null!;

    public Observable<Unit> OnClickToShop => unownedSisterDisplay.OnClickButton;

    public override void Initialize()
    {
        list.Initialize();
        unownedSisterDisplay.Initialize();
    }

    /// <param name="verpos">From 1 at the top to 0.</param>
    public void InitializeList(ICharaListDataModel tab, UnitType type, float verpos)
    {
        list.InitializeList(tab.Filtered, verpos);
        list.ShowSettings(tab.Settings, tab.SortText);
        bool isEmpty = tab.Filtered.ListItems.Count == 0;
        unownedUnitDisplay.Object.SetActive(isEmpty && type == UnitType.Chara);
        unownedSisterDisplay.Object.SetActive(isEmpty && type == UnitType.Sister);
    }
}

namespace VEM.Character;

/// <summary>The roster's list of tall cards below its two tabs. If the list is empty, a panel replaces it.</summary>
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

    /// <param name="verpos">The scroll position, from 1 at the top to 0 at the bottom.</param>
    public void InitializeList(ICharaListDataModel tab, UnitType type, float verpos)
    {
        list.InitializeList(tab.Filtered, verpos);
        list.ShowSettings(tab.Settings, tab.SortText);
        bool isEmpty = tab.Filtered.ListItems.Count == 0;
        unownedUnitDisplay.Object.SetActive(isEmpty && type == UnitType.Chara);
        unownedSisterDisplay.Object.SetActive(isEmpty && type == UnitType.Sister);
    }
}

namespace VEM.Home;

public enum PopupFavoriteSelectButtons
{
    Close = 0,
    CloseBtn = 1,

    /// <summary>The player has tapped a character. No button has this value.</summary>
    UnitSelect = 2,
}

/// <summary>The characters to choose from for one position of the home screen, and the clothing in which they are shown.</summary>
public sealed class PopupFavoriteSelectModel : PopupModel
{
    static readonly string[] tabTexts = ["制服", "戦闘服"];

    public PopupFavoriteSelectModel(PopupLayer layer, bool autoHide, HomeFavoritePosition position, FavoriteModel favorites)
        : base(layer, PopupButtons.CrossAndClose, autoHide)
    {
        Position = position;
        FavoriteModel = favorites;
        Tab.SetTabsValue([.. tabTexts.Select((text, id) => new TabItemModel(id, isUnlocked: true, id == 0, text, 24, ""))]);
        SetSelectedTab(0);
    }

    /// <summary>The position for which the player chooses a character.</summary>
    public HomeFavoritePosition Position { get; }
    public FavoriteModel FavoriteModel { get; }
    public TabModel Tab { get; } = new();

    /// <summary>The id of the chosen character; 0 if the game chooses.</summary>
    public int SelectUnitId { get; set; }
    public CharaViewType ViewType { get; private set; }

    public void SetSelectedTab(int tab)
    {
        ViewType = tab == 0 ? CharaViewType.Unitform : CharaViewType.Battle;
        FavoriteModel.SetViewType(ViewType);
        Tab.SetSelectedTabValue(tab);
    }
}

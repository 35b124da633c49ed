namespace VEM.Title;

public interface IPopupSubTutorialModel : IPopupModel
{
    string[] SeNames { get; }
    IReadOnlyList<string> ImageNames { get; }

    /// <summary>Whether the player has seen every page. Before that the popup does not close.</summary>
    ReadOnlyReactiveProperty<bool> IsAllCheck { get; }
    void SetImageNames(string[] names);
}

/// <summary>The pages of a guide, and how far the player has read.</summary>
public sealed class PopupSubTutorialModel(PopupLayer layer, PopupButton[] buttons, bool autoHide = true)
    : PopupModel(layer, buttons, autoHide),
        IPopupSubTutorialModel
{
    readonly ReactiveProperty<bool> isAllCheck = new(false);

    /// <summary>How many pages have been seen, counted from the first.</summary>
    int checkCount;

    public IReadOnlyList<string> ImageNames { get; private set; } = [];

    /// <summary>The page that is open.</summary>
    public int SelectIndex { get; private set; }
    public ReadOnlyReactiveProperty<bool> IsAllCheck => isAllCheck;

    public void SetImageNames(string[] names) => ImageNames = names;

    public void SetLastIndex() => SelectIndex = ImageNames.Count - 1;

    /// <summary>Unlocks the popup; it stays unlocked.</summary>
    public void SetIsAllCheck(bool value) => isAllCheck.Value |= value;

    public bool HasPage(int index) => index >= 0 && index < ImageNames.Count;

    /// <summary>Turns to a page, which counts as seen.</summary>
    public void SetIndex(int index)
    {
        SelectIndex = index;
        checkCount = Math.Max(checkCount, index + 1);
        SetIsAllCheck(checkCount >= ImageNames.Count);
    }

    /// <summary>The picture of the open page.</summary>
    public string GetImagePath() => $"Assets/AssetBundles/Sprites/SubTutorial/{ImageNames[SelectIndex]}.png";
}

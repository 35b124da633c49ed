namespace VEM.Popup;

public interface IPopupSubTutorialModel : IPopupModel
{
    string[] SeNames { get; }
    IReadOnlyList<string> ImageNames { get; }

    /// <summary>Whether the player has seen every page. Until then its buttons don't close it.</summary>
    ReadOnlyReactiveProperty<bool> IsAllCheck { get; }
    void SetImageNames(string[] names);
}

/// <summary>The pages of a guide, and how far the player has read them.</summary>
public sealed class PopupSubTutorialModel(PopupLayer layer, PopupButton[] buttons, bool autoHide = true)
    : PopupModel(layer, buttons, autoHide),
        IPopupSubTutorialModel
{
    readonly ReactiveProperty<bool> isAllCheck = new(false);

    /// <summary>The number of pages up to the last one that the player has seen.</summary>
    int checkCount;

    public override bool IsShownOnce => !IsAskedFor;
    public IReadOnlyList<string> ImageNames { get; private set; } = [];

    /// <summary>The index of the page that is shown.</summary>
    public int SelectIndex { get; private set; }
    public ReadOnlyReactiveProperty<bool> IsAllCheck => isAllCheck;

    public void SetImageNames(string[] names) => ImageNames = names;

    public void SetLastIndex() => SelectIndex = ImageNames.Count - 1;

    /// <summary>Allows the player to close the popup if the value is true. False changes nothing.</summary>
    public void SetIsAllCheck(bool value) => isAllCheck.Value |= value;

    public bool HasPage(int index) => index >= 0 && index < ImageNames.Count;

    /// <summary>Turns to a page, and counts it as seen.</summary>
    public void SetIndex(int index)
    {
        SelectIndex = index;
        checkCount = Math.Max(checkCount, index + 1);
        SetIsAllCheck(checkCount >= ImageNames.Count);
    }

    /// <summary>Returns the path of the current page's picture.</summary>
    public string GetImagePath() => $"Assets/AssetBundles/Sprites/SubTutorial/{ImageNames[SelectIndex]}.png";
}

/*
 * Keeps the image names of a guide's pages, and whether they have all been checked.
 */
namespace VEM.Title;

/// <summary>The pages of a screen's guide.</summary>
public sealed class PopupSubTutorialModel(PopupLayer layer, int[] buttonIds, string[] seNames, bool autoHide = true)
    : PopupModel(layer, buttonIds, seNames, autoHide)
{
    public IReadOnlyList<string> ImageNames { get; private set; } = [];
    public bool IsAllCheck { get; private set; }

    public void SetImageNames(string[] names) => ImageNames = names;

    /// <summary>
    /// Once true, the flag stays true: passing false later changes nothing.
    /// </summary>
    public void SetIsAllCheck(bool value) => IsAllCheck |= value;

    public void SetLastIndex() { }
}

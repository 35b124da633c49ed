/*
 * Holds the state of one tab, which TabView.Show copies to the tab's view. Selection, text and
 * badge can change, while the rest is fixed at construction. The setters only store values, so the
 * bar must be updated after a change.
 */
namespace VEM.Widgets;

public class TabItemModel(int id, bool isUnlocked, bool selected, string text, int type, bool isGrayOut, string conditionText)
    : ModelBase,
        ITabItemModel
{
    /// <summary>
    /// The body runs after the property initializers, so the given size replaces the default of 24.
    /// </summary>
    public TabItemModel(int id, bool isUnlocked, bool selected, string text, float fontSize, string conditionText)
        : this(id, isUnlocked, selected, text, 0, isGrayOut: false, conditionText) => FontSize = fontSize;

    public int Id => id;
    public bool IsLocked => !isUnlocked;
    public string LockConditionText => conditionText;
    public bool IsGrayOut => isGrayOut;
    public bool Selected { get; private set; } = selected;
    public int Type => type;
    public string Text { get; private set; } = text;
    public float FontSize { get; } = 24;
    public bool IsBadge { get; private set; }

    /// <summary>
    /// Affects this tab alone. TabModel.SetSelectedTabValue calls it on each tab to deselect the
    /// others.
    /// </summary>
    public void SetSelected(bool selected) => Selected = selected;

    public void SetTabText(string text) => Text = text;

    public void SetBadge(bool isBadge) => IsBadge = isBadge;
}

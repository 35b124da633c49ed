namespace VEM.Widgets;

/// <summary>The model of one tab in a <see cref="TabView"/>.</summary>
public interface ITabItemModel
{
    int Id { get; }
    bool IsLocked { get; }

    /// <summary>The text that explains how the tab is unlocked.</summary>
    string LockConditionText { get; }
    bool IsGrayOut { get; }
    bool Selected { get; }

    /// <summary>A number that the screen chooses, such as the index of an icon.</summary>
    int Type { get; }
    string Text { get; }
    float FontSize { get; }
    bool IsBadge { get; }

    void SetSelected(bool selected);
    void SetTabText(string text);
    void SetBadge(bool isBadge);
}

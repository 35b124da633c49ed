namespace VEM.Widgets;

/// <summary>What a bar of tabs knows of one tab.</summary>
public interface ITabItemModel
{
    int Id { get; }
    bool IsLocked { get; }

    /// <summary>What unlocks the tab.</summary>
    string LockConditionText { get; }
    bool IsGrayOut { get; }
    bool Selected { get; }

    /// <summary>The screen's own, such as the number of an icon.</summary>
    int Type { get; }
    string Text { get; }
    float FontSize { get; }
    bool IsBadge { get; }

    void SetSelected(bool selected);
    void SetTabText(string text);
    void SetBadge(bool isBadge);
}

namespace VEM.Title;

/// <summary>The notices that are shown when the game starts, the period of each, and whether the player wants to see them again.</summary>
public sealed class PopupStartupNotificationModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide)
{
    const string IMAGE_PATH_BASE = "Assets/AssetBundles/Sprites/StartupNotification/{0}.png";

    string[] imageNames = [];
    string[] schedules = [];

    /// <summary>The index of the notice that is shown.</summary>
    public int SelectIndex { get; private set; }

    /// <summary>The number of notices up to the last one that the player has seen.</summary>
    public int SeenCount { get; private set; } = 1;

    /// <summary>Whether the player doesn't want to see the notices again. True by default.</summary>
    public bool IsNotShow { get; private set; } = true;

    /// <summary>Called with each new value of <see cref="IsNotShow"/>.</summary>
    public Action<bool>? CheckBoxAction { get; set; }

    public override bool IsShownOnce => true;

    public void SetImageNames(string[] names) => imageNames = names;

    /// <summary>Sets the periods of the notices as texts; empty for none.</summary>
    public void SetSchedules(string[] texts) => schedules = texts;

    public int GetListCount() => imageNames.Length;

    public string GetImagePath() => string.Format(IMAGE_PATH_BASE, imageNames[SelectIndex]);

    public string GetSchedule() => schedules[SelectIndex];

    public void SetSelectIndex(int index) => (SelectIndex, SeenCount) = (index, Math.Max(SeenCount, index + 1));

    public void SetIsNotShow(bool value)
    {
        IsNotShow = value;
        CheckBoxAction?.Invoke(value);
    }
}

namespace VEM.Title;

/// <summary>Notices with their periods, and whether the player wants to see them again.</summary>
public sealed class PopupStartupNotificationModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide)
{
    const string IMAGE_PATH_BASE = "Assets/AssetBundles/Sprites/StartupNotification/{0}.png";

    string[] imageNames = [];
    string[] schedules = [];

    /// <summary>The notice that is open.</summary>
    public int SelectIndex { get; private set; }

    /// <summary>How many the player has turned to, counted from the first.</summary>
    public int SeenCount { get; private set; } = 1;

    /// <summary>On until the player touches it.</summary>
    public bool IsNotShow { get; private set; } = true;

    /// <summary>Hears each change of <see cref="IsNotShow"/>.</summary>
    public Action<bool>? CheckBoxAction { get; set; }

    public void SetImageNames(string[] names) => imageNames = names;

    /// <summary>The notices' periods, in words; "" for none.</summary>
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

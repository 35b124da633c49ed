namespace VEM.Popup;

/// <summary>Copies of some settings while the player changes them. They are stored only on request.</summary>
public sealed class ConfigValues(params SaveManager.Key[] keys) : IReadOnlyList<int>
{
    readonly int[] values = [.. keys.Select(key => PopupConfigUtility.GetConfigValue(key) - First(key))];

    public int Count => values.Length;

    public int this[int row]
    {
        get => values[row];
        set => values[row] = value;
    }

    /// <summary>
    /// Returns the stored value of a setting's first choice. It is subtracted from the values here, so that they count from 0.
    /// </summary>
    static int First(SaveManager.Key key) => Setting.Find(key)?.First ?? 0;

    public void SetDefault()
    {
        for (int row = 0; row < keys.Length; row++)
            values[row] = PopupConfigUtility.GetDefaultValue(keys[row]) - First(keys[row]);
    }

    public void Store()
    {
        for (int row = 0; row < keys.Length; row++)
            PopupConfigUtility.SetConfigValue(keys[row], values[row] + First(keys[row]));
    }

    public IEnumerator<int> GetEnumerator() => values.AsEnumerable().GetEnumerator();

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();
}

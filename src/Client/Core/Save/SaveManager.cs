namespace VEM.Core;

/// <summary>
/// The player's settings and what the client remembers between runs. Changes take effect immediately; <see cref="Save"/> writes them to the
/// disk.
/// </summary>
public sealed partial class SaveManager : Component
{
    readonly Key[] m_notDeleteKeys = [Key.ProductData, Key.CacheClearVersion];

    static PreferenceStore Store => PreferenceStore.Main!;

    public string GetUserId() => GetStringValue(Key.UserId);

    public void SetUserId(string id) => SetValue(Key.UserId, id);

    public int GetBattleSpeed() => GetValue(Key.BattleSpeed, 1);

    public void SetBattleSpeed(int speed) => SetValue(Key.BattleSpeed, speed);

    public bool IsBattleAuto() => GetValue(Key.BattleAuto) == 1;

    /// <summary>Whether the player prefers to pay for challenge stages with the challenge item, as long as there are any.</summary>
    public bool PrefersChallengeItem => GetValue(Key.IsChallengeUseItem) == 1;

    public void SetBattleAuto(bool isAuto) => SetValue(Key.BattleAuto, isAuto ? 1 : 0);

    // The sort and filter settings of lists. Some lists build their own keys from the name of a `Key`.
    public int GetSort(Key key) => GetValue(key);

    public int GetSort(string key) => Store.GetInt(key);

    public void SetSort(Key key, int sort) => SetValue(key, sort);

    public void SetSort(string key, int sort) => Store.Set(key, sort);

    public int GetFilter(Key key) => GetValue(key);

    public int GetFilter(string key) => Store.GetInt(key);

    public void SetFilter(Key key, int filter) => SetValue(key, filter);

    public void SetFilter(string key, int filter) => Store.Set(key, filter);

    public int GetOrder(Key key) => GetValue(key);

    public int GetOrder(string key) => Store.GetInt(key);

    public void SetOrder(Key key, int order) => SetValue(key, order);

    public void SetOrder(string key, int order) => Store.Set(key, order);

    public void SetValue(Key key, int value) => Store.Set(key.ToString(), value);

    public void SetValue(Key key, float value) => Store.Set(key.ToString(), value);

    public void SetValue(Key key, string value) => Store.Set(key.ToString(), value);

    public int GetValue(Key key, int absent = 0) => Store.GetInt(key.ToString(), absent);

    public float GetFloatValue(Key key) => Store.GetFloat(key.ToString());

    public string GetStringValue(Key key) => Store.GetText(key.ToString());

    /// <returns>The stored array; <paramref name="absent"/> if there is none, or if it can't be read.</returns>
    public int[] GetArray(Key key, int[] absent) => StoredArray.Read(GetStringValue(key)) ?? absent;

    public void SetArray(Key key, int[] array) => SetValue(key, StoredArray.Write(array));

    public void Save() => Store.Save();

    /// <summary>
    /// Deletes the settings of all values of <see cref="Key"/>, except those in <paramref name="keep"/>. Settings under any other name
    /// stay.
    /// </summary>
    public void DeleteAll(Key[]? keep = null)
    {
        keep ??= m_notDeleteKeys;
        for (Key key = 0; key < Key.Num; key++)
        {
            if (keep.Contains(key))
                continue;
            VEMDebug.Log($"ローカルセーブデータ{key}キー削除");
            Store.Delete(key.ToString());
        }
    }
}

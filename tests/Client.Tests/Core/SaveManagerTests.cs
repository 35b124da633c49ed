/*
 * Checks how SaveManager writes to the PreferenceStore beneath it. The tests go round the manager
 * to the store itself, to see the stored form, to plant unreadable values and to find out which
 * keys survive a clearing.
 */
using static VEM.Core.SaveManager;

namespace VEM.Tests;

public sealed class SaveManagerTests : ClientTestBase
{
    readonly PreferenceStore store;
    readonly SaveManager save;

    /// <summary>
    /// The base class's constructor has run by now, so its ClientRun exists before the main store
    /// is read.
    /// </summary>
    public SaveManagerTests() => (store, save) = (PreferenceStore.Main!, Root.Add<SaveManager>());

    [Fact]
    public void Arrays_are_stored_as_older_versions_of_the_game_wrote_them()
    {
        save.SetArray(Key.Config_EquipAutoSell_Type, [0, 1]);

        byte[] stored = Convert.FromBase64String(store.GetText("Config_EquipAutoSell_Type"));
        string records = "0001000000FFFFFFFF01000000000000000F01000000020000000800000000010000000B";
        // Only the beginning is compared byte by byte; the total length and the reading back cover
        // the rest.
        Assert.Equal(records, Convert.ToHexString(stored.AsSpan(0, 36)));
        Assert.Equal(256, stored.Length);
        Assert.Equal([0, 1], save.GetArray(Key.Config_EquipAutoSell_Type, []));
    }

    [Theory]
    [InlineData("not Base64")]
    [InlineData("")]
    [InlineData("AAEAAAD/////AQAAAAAAAAAPAQAAAP///38IAAAAAA==")] // says that it is two thousand million long
    [InlineData("AAEAAAD/////AQAAAAAAAAAGAQAAAAJoaQs=")] // a text
    public void An_unreadable_array_reads_as_the_default(string stored)
    {
        save.SetValue(Key.Config_EquipAutoSell_Rarity, stored);
        // The default is neither empty nor zero, so it can't be confused with a half-read array.
        Assert.Equal([7], save.GetArray(Key.Config_EquipAutoSell_Rarity, [7]));
    }

    [Fact]
    public void Clearing_the_settings_keeps_what_it_must()
    {
        string[] kept = ["ProductData", "CacheClearVersion", "ChrListFilter_0", "ZOR_NATIVE_USER_ID_DATA"];
        foreach (string key in (string[])[.. kept, "UserId", "DamageChallengeTeamId"])
            store.Set(key, 1);

        save.DeleteAll();
        Assert.All(kept, key => Assert.True(store.Has(key)));
        Assert.False(store.Has("UserId") || store.Has("DamageChallengeTeamId"));

        // A list given by the caller replaces the built-in exceptions instead of adding to them:
        // ProductData survived the first call and goes now.
        save.DeleteAll([Key.CacheClearVersion]);
        Assert.False(store.Has("ProductData"));
        Assert.True(store.Has("CacheClearVersion"));
    }
}

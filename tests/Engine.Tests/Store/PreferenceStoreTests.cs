using Xunit;

namespace VEM.Engine.Tests;

public sealed class PreferenceStoreTests
{
    [Fact]
    public void Saved_values_come_back_with_their_types()
    {
        using var folder = new TestFolder();
        var store = new PreferenceStore(folder["new/settings.json"]);
        store.Set("count", -5);
        store.Set("size", 0.1f);
        store.Set("odd", float.NegativeInfinity);
        store.Set("name", "\"あかり\"\n\\");
        store.Set("gone", 1);
        store.Delete("gone");
        Save(store);
        store.Set("unsaved", 1);

        store = new PreferenceStore(folder["new/settings.json"]);
        Assert.Equal((-5, -5f), (store.GetInt("count"), store.GetFloat("count")));
        Assert.Equal((0.1f, 7), (store.GetFloat("size"), store.GetInt("size", 7)));
        Assert.Equal(float.NegativeInfinity, store.GetFloat("odd"));
        Assert.Equal("\"あかり\"\n\\", store.GetText("name"));
        Assert.Equal((false, false, 3), (store.Has("gone"), store.Has("unsaved"), store.GetInt("unsaved", 3)));
    }

    /// <summary>If the process dies at any step of saving, either the new state or the one saved before must be found.</summary>
    [Theory]
    [InlineData("half of the new file", 1)]
    [InlineData("old file moved, new one not yet in place", 1)]
    [InlineData("file damaged", 1)]
    [InlineData("file damaged, then saved again until the old file's move", 1)]
    [InlineData("file and backup damaged", 0)]
    public void A_killed_save_loses_nothing_that_was_saved(string accident, int expected)
    {
        using var folder = new TestFolder();
        string file = folder["settings.json"];
        var store = new PreferenceStore(file);
        store.Set("value", 1);
        Save(store);
        Save(store);
        string half = File.ReadAllText(file)[..10];
        switch (accident)
        {
            case "half of the new file":
                File.WriteAllText(file + ".new", half);
                break;
            case "old file moved, new one not yet in place":
                File.Move(file, file + ".bak", overwrite: true);
                break;
            case "file and backup damaged":
                File.WriteAllText(file + ".bak", half);
                goto default;
            case "file damaged, then saved again until the old file's move":
                File.WriteAllText(file, half);
                Save(new PreferenceStore(file));
                File.Delete(file);
                break;
            default:
                File.WriteAllText(file, half);
                break;
        }

        store = new PreferenceStore(file);
        Assert.Equal(expected, store.GetInt("value"));
        store.Set("value", 2);
        Save(store);
        Assert.Equal(2, new PreferenceStore(file).GetInt("value"));
    }

    [Fact]
    public void What_only_a_later_version_knows_outlives_an_earlier_one()
    {
        using var folder = new TestFolder();
        string file = folder["settings.json"];
        File.WriteAllText(file, """{ "number": { "int": 5 }, "later": { "list": [1, 2] } }""");
        var store = new PreferenceStore(file);
        Assert.Equal((5, 3, ""), (store.GetInt("number"), store.GetInt("later", 3), store.GetText("later")));
        Save(store);
        Assert.Contains("[1,2]", string.Concat(File.ReadAllText(file).Where(letter => !char.IsWhiteSpace(letter))));
    }

    [Fact]
    public void A_file_that_is_not_its_own_is_kept()
    {
        using var folder = new TestFolder();
        string file = folder["settings.json"];
        File.WriteAllText(file, "another = program");
        Save(new PreferenceStore(file));
        Assert.Equal("another = program", File.ReadAllText(file + ".unreadable"));
    }

    static void Save(PreferenceStore store)
    {
        store.Save();
        Assert.True(store.FinishSaving());
    }
}

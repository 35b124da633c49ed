using System.Text.Json;
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the jukebox, in which the player tries out music and chooses it for the home screen.</summary>
public sealed class JukeboxTests : IDisposable
{
    const string First = "BGM_H007";
    const string Second = "BGM_H008";

    static readonly Dictionary<string, JsonElement> pieces = Tables
        .Read<JsonElement[]>("World/Music")
        .ToDictionary(piece => piece.GetProperty("file").GetString()!);

    readonly PlayHost play = new();

    public JukeboxTests()
    {
        play.GoTo(Presenter.Home);
        // The screen accepts input once the first character has greeted the player.
        play.WaitFor("words");
    }

    public void Dispose() => play.Dispose();

    static string Playing => SoundManager.Instance.HomeBgmId;

    static string NameOf(string file) => pieces[file].GetProperty("name").GetString()!;

    string Chosen => play.Player.Get<HomeMusicBook>().Id;

    void Open()
    {
        play.Tap("homeBtns");
        play.Tap("ミュージック");
    }

    /// <summary>Closes the jukebox and the menu below it.</summary>
    void Close()
    {
        play.Back();
        play.Back();
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    [Theory]
    [InlineData("", First)]
    [InlineData("musicStateIcons", First)]
    [InlineData("リクエスト", Second)]
    [InlineData("リクエスト musicStateIcons", Second)]
    [InlineData("リクエスト musicStateIcons musicStateIcons", Second)]
    public void What_is_requested_plays_on_home_whatever_was_tried(string taps, string expected)
    {
        Open();
        foreach (string button in taps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            play.Tap(button, near: NameOf(Second));
        Close();
        Assert.Equal((expected, expected), (Playing, Chosen));
        Assert.Equal(expected, FooterController.GetCurrentBgmId());

        play.GoTo(Presenter.Home);
        Assert.Equal(expected, Playing);
    }

    [Fact]
    public void It_shows_what_plays_and_the_tabs_part_songs_from_tunes()
    {
        const string song = "BGM_H002_loop";
        Open();
        Assert.Contains(string.Join('\n', pieces[First].GetProperty("credits").EnumerateArray()), play.Texts);
        play.Tap("musicStateIcons", near: NameOf(First));
        Assert.True(play.Sees("曲が選択されていません"));

        play.Tap("item1", near: "ALL");
        Assert.False(play.Sees(NameOf(First)));
        play.Tap("musicStateIcons", near: NameOf(song));
        Assert.Equal(song, Playing);
        play.Tap("item2", near: "ALL");
        Assert.True(play.Sees(NameOf(First)));
        Assert.Single(play.Texts, NameOf(song));
    }

    [Fact]
    public void Every_piece_of_the_jukebox_is_there()
    {
        // A piece with an intro has two recordings. The jukebox must name the second one, the loop, because only this one can repeat.
        string folder = Path.Combine(Project.Content, "Recipes/Sounds/Music");
        foreach (string name in pieces.Keys)
        {
            string score = File.ReadAllText(Path.Combine(folder, name.Replace("_loop", "") + ".score"));
            Assert.Equal(name.EndsWith("_loop"), score.Contains("\nintro ") || score.Contains("_intro "));
        }
    }
}

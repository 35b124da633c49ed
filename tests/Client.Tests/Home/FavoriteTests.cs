using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the popup in which the player chooses the characters of the home screen.</summary>
public sealed class FavoriteTests : IDisposable
{
    readonly PlayHost play = new();

    public FavoriteTests()
    {
        play.GoTo(Presenter.Home);
        // The screen accepts input once the first character has greeted the player.
        play.WaitFor("words");
        play.Tap("homeBtns");
        play.Tap("お気に入り");
    }

    public void Dispose() => play.Dispose();

    /// <summary>The names on the cards in the middle, on the left and on the right.</summary>
    string[] Cards => [.. play.Find<PopupFavoriteView>()!.Object.GetAllInChildren<Label>().Where(IsName).Select(name => name.Text!)];

    static bool IsName(Label label) => label.Object.Name == "nameText";

    /// <summary>
    /// The name of the animated character in the middle of the home screen. It ends with "m1" if she wears her battle dress.
    /// </summary>
    string Standing => play.Find("First")!.GetInChildren<SkeletonGraphic>()!.Data!.Name;

    void AssertStands(string figure) => Assert.True(play.Host.RunUntil(() => Standing == figure, 3), Standing);

    [Fact]
    public void A_chosen_character_comes_at_once_and_changes_places_with_who_was_there()
    {
        Assert.Equal(["陽ノ瀬 あかり", "天羽 そら", "雲雀野 うた"], Cards);
        AssertStands("ch_1001001_m0");

        play.Tap("副会長");
        play.Tap("item1", near: "戦闘服");
        play.Tap("天羽 そら");
        Assert.Equal(["天羽 そら", "陽ノ瀬 あかり", "雲雀野 うた"], Cards);
        AssertStands("ch_1009001_m1");

        // The same character can also be chosen in other clothes.
        play.Tap("副会長");
        play.Tap("天羽 そら");
        AssertStands("ch_1009001_m0");

        play.GoTo(Presenter.Home);
        AssertStands("ch_1009001_m0");
    }

    [Fact]
    public void The_game_chooses_for_a_place_that_is_left_to_it()
    {
        play.Tap("副会長");
        play.Tap("item1", near: "戦闘服");
        play.Tap("陽ノ瀬 あかり");
        AssertStands("ch_1001001_m1");

        play.Tap("副会長");
        play.Tap("item1", near: "戦闘服");
        play.Tap("おまかせ");
        Assert.Equal(["おまかせ", "天羽 そら", "雲雀野 うた"], Cards);
        Assert.True(play.Host.RunUntil(() => Standing.EndsWith("_m0"), 3), Standing);
    }

    [Fact]
    public void A_refused_choice_changes_nothing_and_leaves_the_popups_working()
    {
        play.Tap("副会長");
        play.Player.Get<CharacterBook>().Characters.Clear();
        play.Tap("天羽 そら");
        Assert.True(play.Sees("そのキャラは設定できません。"));
        play.Back();
        Assert.Equal(["陽ノ瀬 あかり", "天羽 そら", "雲雀野 うた"], Cards);
        play.Tap("会計");
        Assert.True(play.Sees("会計 ホームキャラ設定"));
    }

    [Fact]
    public void The_back_key_leads_from_popup_to_popup_and_home()
    {
        play.Tap("会計");
        Assert.True(play.Sees("会計 ホームキャラ設定"));
        play.Back();
        play.Tap("書記");
        Assert.True(play.Sees("書記 ホームキャラ設定"));
        foreach (string below in new[] { "ホームキャラ設定", "メニュー", "お知らせ" })
        {
            play.Back();
            Assert.True(play.Sees(below));
        }
        Assert.Equal(0, PopupController.GetPopupLength());
        play.Tap("homeBtns");
        Assert.True(play.Sees("メニュー"));
    }
}

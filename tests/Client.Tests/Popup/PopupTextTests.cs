namespace VEM.Tests;

public sealed class PopupTextTests : PopupTestBase
{
    readonly List<string> ended = [];

    void Show(string text, float seconds, string? name = null) =>
        PopupController
            .Show_SimpleText(new PopupSimpleTextModel(PopupLayer.Second), false, text, seconds, () => ended.Add(name ?? text))
            .Forget();

    string[] Shown => TextsOn(PopupLayer.Second);

    [Fact]
    public void Texts_follow_one_another_in_one_popup()
    {
        Show("コピーしました", 2);
        Host.Run(0.5);
        Show("素材が\n不足しています", 1);
        Show("コピーしました", 1);
        Assert.Equal(["コピーしました"], Shown);
        Host.Run(2);
        Assert.Equal(["素材が\n不足しています"], Shown);
        Assert.Single(On(PopupLayer.Second).Children);
        Host.Run(1.2);
        Assert.Equal(["コピーしました"], ended);
        Assert.Empty(Shown);
    }

    /// <summary>If the player taps one locked thing after another, each tap must show its text.</summary>
    [Fact]
    public void A_text_that_comes_while_the_popup_closes_is_shown_too()
    {
        Show("ひとつめ", 1);
        Host.Run(1.3);
        Show("ふたつめ", 1);
        Host.Run(0.5);
        Assert.Equal(["ふたつめ"], Shown);
        Host.Run(1.5);
        Assert.Empty(Shown);
    }

    [Fact]
    public void Screens_that_move_on_close_the_texts()
    {
        Show("ひとつめ", 2);
        Show("ふたつめ", 2);
        Host.Run(0.5);
        PopupController.SimplePopupClose(true);
        Host.Run(0.3);
        Assert.Equal((1, false), (ended.Count, PopupController.IsSimplePopupClose));
        Show("みっつめ", 2);
        Host.Run(0.5);
        Assert.Equal(["みっつめ"], Shown);
    }

    /// <summary>
    /// When a popup layer is removed, the code that waits for a text on it must be able to continue, and later texts must still be shown.
    /// </summary>
    [Fact]
    public void A_text_ends_with_its_layer()
    {
        Show("おわり", 2);
        Host.Run(0.5);
        On(PopupLayer.Second).Destroy();
        Host.Run(0.1);
        Assert.Equal(["おわり"], ended);
    }

    [Fact]
    public void A_call_for_attention_has_two_lines()
    {
        var model = new PopupSimpleTextModel(PopupLayer.First);
        PopupController.Show_SimpleAttentionText(model, false, "まだ答えていない質問があります", "必ずお答えください").Forget();
        Host.Run(0.5);
        Assert.Equal(["まだ答えていない質問があります", "必ずお答えください"], TextsOn(PopupLayer.First));
        Host.Run(2.5);
        Assert.Empty(On(PopupLayer.First).Children);
    }
}

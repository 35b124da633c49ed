using VEM.Automation;
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests that nothing covers a text or the edge of a button, on screens whose buttons lie close to something else.</summary>
public sealed class ButtonFaceTests
{
    /// <summary>The screens to open, and what to tap on each of them.</summary>
    static readonly (Presenter Screen, string[] Touches)[] road =
    [
        (Presenter.Home, []),
        (Presenter.Chara, ["陽ノ瀬 あかり", "強化", "EXスキル強化", "上限解放", "コア強化", "装備", "親愛度"]),
        (Presenter.Shop, ["purchaseBtn"]),
    ];

    [Fact]
    public void Nothing_lies_over_a_text_or_a_button()
    {
        using var play = new PlayHost();
        // With their stories open, the player's characters on the home screen have a button.
        play.Arrange(call => call.Player.Get<CharacterBook>().Characters.ForEach(each => each.LoveLevel = 3));
        List<string> found = [];
        foreach (var (screen, touches) in road)
        {
            play.GoTo(screen);
            Look($"{screen}");
            foreach (string touch in touches)
            {
                play.Tap(touch);
                Look(touch);
            }
        }
        Assert.True(found.Count == 0, string.Join('\n', found));

        void Look(string place)
        {
            play.ClosePopups();
            found.AddRange(Overlaps.On(play.Host.Loop.Stage).Select(each => $"{place}: {each}"));
        }
    }
}

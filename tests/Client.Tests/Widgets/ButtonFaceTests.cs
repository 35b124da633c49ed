using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests that buttons take touches wherever they are drawn.</summary>
public sealed class ButtonFaceTests
{
    /// <summary>The width of the rim that isn't tested. It can be a shadow.</summary>
    const float Rim = 6;

    static readonly Vector2[] edges = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    /// <summary>The screens to open, and what to tap on each of them.</summary>
    static readonly (Presenter Screen, string[] Touches)[] road =
    [
        (Presenter.Home, []),
        (Presenter.Chara, ["陽ノ瀬 あかり", "強化", "EXスキル強化", "上限解放", "コア強化", "装備", "親愛度"]),
        (Presenter.Shop, ["purchaseBtn"]),
    ];

    [Fact]
    public void Nothing_invisible_lies_over_a_button()
    {
        using var play = new PlayHost();
        // With their stories open, all characters on the home screen have a button.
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
            found.AddRange(Covered(play).Select(each => $"{place}: {each}"));
        }
    }

    static IEnumerable<string> Covered(PlayHost play) =>
        from button in play.Host.Loop.Stage.Visible()
        // The rows of a list can be cut off.
        where button.Get<VEMButton>() is { interactable: true } && button.GetInParents<ScrollArea>() is null
        let face = button.GetInChildren<Image>(activeOnly: true)
        where face is not null
        from edge in edges
        let point = face.Place.Rect.Center + edge * (face.Place.Rect.Size / 2 - new Vector2(Rim))
        let hit = HitTest.Find(play.Host.Loop.Stage, face.Place.ToWorld(point))
        where hit?.Get<TouchArea>() is not null && hit != button && !hit.IsBelow(button)
        select $"{hit} over {button}";
}

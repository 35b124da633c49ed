/*
 * Walks the same road through the screens twice, once with sub-screens kept and once with new
 * ones, and compares what is visible after each step. Walk takes the snapshots, LookOf turns each
 * scene object into a line of text, and the test reports the lines found on one side only.
 */
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests that a sub-screen that is reused for other content shows nothing from its previous use.</summary>
public sealed class KeptViewTests
{
    /// <summary>The screens to open, and what to tap on each of them.</summary>
    static readonly (Presenter Screen, string[] Touches)[] road =
    [
        (Presenter.Quest, ["メインクエスト", "back", "合同演習", "back", "パトロール", "row 1", "back", "back", "メインクエスト"]),
        (Presenter.Quest, ["星の塔", "NormalGate", "back", "FlameGate"]),
        (Presenter.Chara, ["陽ノ瀬 あかり", "親愛度", "back", "シスター"]),
    ];

    [Fact]
    public void A_kept_view_looks_like_a_new_one()
    {
        string[][] kept = Walk(areKept: true);
        string[][] anew = Walk(areKept: false);
        // Walk looks once after opening a screen and once after each touch, so each screen's name
        // is put before its touches. That keeps the indexes in step: the first part fills 0 to 9,
        // and the second begins at 10.
        string[] steps = [.. road.SelectMany(part => part.Touches.Prepend($"{part.Screen}"))];
        List<string> found = [];
        for (int i = 0; i < steps.Length; i++)
        {
            // Except compares sets, so a line that merely appears more often in one walk isn't
            // reported.
            found.AddRange(kept[i].Except(anew[i]).Select(each => $"{i} {steps[i]}: left over {each}"));
            found.AddRange(anew[i].Except(kept[i]).Select(each => $"{i} {steps[i]}: missing {each}"));
        }
        Assert.True(found.Count == 0, string.Join('\n', found));
    }

    static string[][] Walk(bool areKept)
    {
        using var play = new PlayHost();
        play.Arrange(call => MainQuestTable.Stages.ToList().ForEach(stage => call.Clear(call.WinOf(stage, rank: 5))));
        // The switch is static and outlives this PlayHost, which is why it is set back to true
        // after the walk.
        SubScreen.AreKept = areKept;
        List<string[]> seen = [];
        foreach (var (screen, touches) in road)
        {
            play.GoTo(screen);
            Look();
            foreach (string touch in touches)
            {
                // A "row" touch picks the list entry by its last character, counted from 0: "row
                // 1" taps the second entry. Only one digit is read.
                if (touch == "back")
                    play.Back();
                else if (touch.StartsWith("row "))
                    play.Host.Tap(StageSearch.MiddleOf(play.Find<QuestListView>()!.List.GetItemViews().ElementAt(touch[^1] - '0').Object));
                else
                    play.Tap(touch);
                play.Settle();
                Look();
            }
        }
        SubScreen.AreKept = true;
        return [.. seen];

        void Look()
        {
            play.ClosePopups();
            play.Host.Run(1);
            seen.Add([.. play.Host.Loop.Stage.Visible().Select(LookOf).OfType<string>()]);
        }
    }

    /// <summary>
    /// The first match decides: a label with text, then an image with a sprite, then a skeleton
    /// with its animations by track. A label without text falls through to the later cases, and
    /// objects that match none give null, which the snapshot drops.
    /// </summary>
    static string? LookOf(SceneObject scene) =>
        // Leave out the texts of captions: they show one campaign after another.
        scene.Get<Label>()
            is { Text: not "" } label
            ? $"{scene} {(scene.Name == "caption" ? "" : label.Text)}"
        : scene.Get<Image>() is { Sprite: { } sprite } ? $"{scene} {sprite.Name}"
        : scene.Get<SkeletonGraphic>() is { State: { } state } figure
            ? $"{scene} {figure.Data?.Name} {string.Join(' ', Enumerable.Range(0, state.LastTrack + 1).Select(track => state.Current(track)?.Animation.Name))}"
        : null;
}

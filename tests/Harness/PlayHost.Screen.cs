using System.Numerics;
using VEM.Engine;
using VEM.Gacha;
using static VEM.Engine.StageSearch;

namespace VEM.Harness;

// What is on screen, and tapping it.
public sealed partial class PlayHost
{
    /// <summary>All texts on screen, from back to front, without their tags.</summary>
    public IReadOnlyList<string> Texts => [.. Stage.Texts()];

    /// <summary>Whether a text is on screen, or an object of that name.</summary>
    public bool Sees(string nameOrText) => Find(nameOrText) is not null;

    /// <summary>Waits until a text, or an object of that name, is on screen and stands still.</summary>
    public void WaitFor(string nameOrText)
    {
        Until(() => Sees(nameOrText), $"\"{nameOrText}\"");
        Settle();
    }

    /// <summary>Taps an object by its name or by its label's text, waits until it shows effect, and fails when something covers it.</summary>
    /// <param name="near">Of several with the same name or text, the one nearest to this: a button of a row, by the row's text.</param>
    public void Tap(string nameOrText, string? near = null)
    {
        Host.Tap(PlaceOf(nameOrText, near));
        Settle();
    }

    /// <summary>Watches the entrance of somebody new, and taps.</summary>
    public void WatchEntrance()
    {
        Until(() => Sees("tapHint"), "her name");
        Tap("Trigger");
        Until(() => Find<GachaCharaGetAnimView>() is null, "the end of her entrance");
    }

    /// <summary>As <see cref="Tap"/>, with a press so long that it counts as holding.</summary>
    public void Hold(string nameOrText, string? near = null)
    {
        Vector2 place = PlaceOf(nameOrText, near);
        Host.Loop.Input.Report(0, TouchPhase.Down, place);
        Host.Run(1);
        Host.Loop.Input.Report(0, TouchPhase.Up, place);
        Settle();
    }

    static string PathOf(SceneObject? o) => o is null ? "nothing" : PathOf(o.Parent) + "/" + o.Name;

    Vector2 PlaceOf(string nameOrText, string? near)
    {
        SceneObject scene = Get(nameOrText, near is null ? null : Get(near));
        Vector2 place = MiddleOf(scene);
        return Stage.TakesTouch(scene)
            ? place
            : throw new InvalidOperationException($"\"{nameOrText}\" takes no taps: {PathOf(HitTest.Find(Stage, place))} lies there.");
    }

    SceneObject Get(string nameOrText, SceneObject? near = null) =>
        Find(nameOrText, near) ?? throw new InvalidOperationException($"There is no \"{nameOrText}\". On screen: {Describe()}");

    /// <summary>The object on screen with a name or a text: the topmost one, or the one nearest to another.</summary>
    public SceneObject? Find(string nameOrText, SceneObject? near = null)
    {
        IEnumerable<SceneObject> found = Stage.Named(nameOrText);
        return near is null ? found.LastOrDefault() : found.MinBy(scene => Vector2.Distance(MiddleOf(scene), MiddleOf(near)));
    }

    /// <summary>The topmost component of a kind on screen.</summary>
    public T? Find<T>()
        where T : Component => Stage.Visible().Select(scene => scene.Get<T>()).LastOrDefault(found => found is not null);

    public string Describe() => $"{Screen}: {string.Join(" | ", Texts)}";

    Stage Stage => Host.Loop.Stage;
}

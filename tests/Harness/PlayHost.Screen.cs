using VEM.Automation;
using VEM.Engine;
using VEM.Gacha;

namespace VEM.Harness;

// What is on screen, and touching it.
public sealed partial class PlayHost
{
    /// <summary>All texts on screen, from back to front, without their tags.</summary>
    public IReadOnlyList<string> Texts => [.. Stage.Texts()];

    /// <summary>Whether a text is on screen, or an object of that name.</summary>
    public bool Sees(string nameOrText) => Find(nameOrText) is not null;

    /// <summary>Waits until a text, or an object of that name, is on screen and stands still.</summary>
    public void WaitFor(string nameOrText)
    {
        Play(robot => robot.WaitFor(nameOrText));
        Settle();
    }

    /// <summary>
    /// Taps an object by its name or by its label's text, and waits until it shows effect. Fails when something covers it, even if
    /// another of that name could be tapped.
    /// </summary>
    /// <param name="near">Of several with the same name or text, the one nearest to this: a button of a row, by the row's text.</param>
    public void Tap(string nameOrText, string? near = null) => Play(robot => robot.Touch(nameOrText, near ?? nameOrText));

    /// <summary>As <see cref="Tap"/>, with a press so long that it counts as holding.</summary>
    public void Hold(string nameOrText, string? near = null) => Play(robot => robot.Touch(nameOrText, near ?? nameOrText, holds: true));

    /// <summary>Presses the device's back key.</summary>
    public void Back() => Play(robot => robot.Back());

    /// <summary>Closes popups until no further one comes.</summary>
    public void ClosePopups() => Play(robot => robot.ClosePopups());

    /// <inheritdoc cref="Robot.TapAny"/>
    public bool TapAny(params string[] names)
    {
        bool taps = false;
        Play(async robot => taps = await robot.TapAny(names));
        if (taps)
            Host.Run(0.3);
        return taps;
    }

    /// <summary>Watches the entrance of somebody new, and taps.</summary>
    public void WatchEntrance()
    {
        Until(() => Sees("tapHint"), "her name");
        Tap("Trigger");
        Until(() => Find<GachaCharaGetAnimView>() is null, "the end of her entrance");
    }

    /// <inheritdoc cref="Robot.Find"/>
    public SceneObject? Find(string nameOrText, SceneObject? near = null) => robot.Find(nameOrText, near);

    /// <summary>The topmost component of a kind on screen.</summary>
    public T? Find<T>()
        where T : Component => Stage.Visible().Select(scene => scene.Get<T>()).LastOrDefault(found => found is not null);

    public string Describe() => robot.Describe();

    Stage Stage => Host.Loop.Stage;
}

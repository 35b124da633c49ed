using VEM.Automation;
using VEM.Engine;
using VEM.Gacha;

namespace VEM.Harness;

// Reads what is on the screen, and touches it.
public sealed partial class PlayHost
{
    /// <summary>All texts on screen, from back to front, without formatting tags.</summary>
    public IReadOnlyList<string> Texts => [.. Stage.Texts()];

    /// <summary>Returns whether a text, or an object with this name, is on the screen.</summary>
    public bool Sees(string nameOrText) => Find(nameOrText) is not null;

    /// <summary>Waits until a text, or an object with this name, is on the screen and doesn't move any more.</summary>
    public void WaitFor(string nameOrText)
    {
        Play(robot => robot.WaitFor(nameOrText));
        Settle();
    }

    /// <summary>
    /// Taps an object by its name or by the text on its label, and waits until the tap has had its effect. Fails if something covers the
    /// object, even if another one with this name could be tapped.
    /// </summary>
    /// <param name="near">
    /// If several objects have the name or text, the one nearest to this text is tapped. For example, this finds a row's button by the
    /// row's text.
    /// </param>
    public void Tap(string nameOrText, string? near = null) => Play(robot => robot.Touch(nameOrText, near ?? nameOrText));

    /// <summary>Like <see cref="Tap"/>, but presses so long that it counts as holding.</summary>
    public void Hold(string nameOrText, string? near = null) => Play(robot => robot.Touch(nameOrText, near ?? nameOrText, holds: true));

    /// <summary>Presses the device's back key.</summary>
    public void Back() => Play(robot => robot.Back());

    /// <summary>Closes popups until none is open any more.</summary>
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

    /// <summary>Watches the entrance of a new character, and taps to end it.</summary>
    public void WatchEntrance()
    {
        Until(() => Sees("tapHint"), "her name");
        Tap("Trigger");
        Until(() => Find<GachaCharaGetAnimView>() is null, "the end of her entrance");
    }

    /// <inheritdoc cref="Robot.Find"/>
    public SceneObject? Find(string nameOrText, SceneObject? near = null) => robot.Find(nameOrText, near);

    /// <summary>Returns the topmost visible component of this type, or null if there is none.</summary>
    public T? Find<T>()
        where T : Component => Stage.Visible().Select(scene => scene.Get<T>()).LastOrDefault(found => found is not null);

    public string Describe() => robot.Describe();

    Stage Stage => Host.Loop.Stage;
}

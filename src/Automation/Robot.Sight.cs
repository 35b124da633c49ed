using System.Numerics;
using VEM.Engine;
using static VEM.Engine.StageSearch;

namespace VEM.Automation;

// How the robot finds things on the screen.
public sealed partial class Robot
{
    /// <summary>Describes what can be touched now, by text and by name.</summary>
    public string Describe()
    {
        SceneObject[] reached = [.. Stage.Visible().Where(Stage.TakesTouch)];
        IEnumerable<string> texts = reached.Select(TextOf).OfType<string>().Where(text => text.Length > 0);
        IEnumerable<string> names = reached.Where(scene => scene.Get<IPointerClick>() is not null).Select(scene => scene.Name);
        return $"On {Screen}, texts: {Counted(texts)}\nnames: {Counted(names)}";

        static string Counted(IEnumerable<string> all) =>
            string.Join(
                " | ",
                all.CountBy(each => each.ReplaceLineEndings(" ")).Select(each => each.Value > 1 ? $"{each.Key}#1-{each.Value}" : each.Key)
            );
    }

    /// <summary>Returns the visible object with a name or a text: the topmost one, or the one nearest to another object.</summary>
    public SceneObject? Find(string nameOrText, SceneObject? near = null)
    {
        IEnumerable<SceneObject> found = Stage.Named(nameOrText).Reverse();
        return near is null ? found.FirstOrDefault() : found.MinBy(scene => Vector2.Distance(MiddleOf(scene), MiddleOf(near)));
    }

    /// <summary>
    /// Returns the topmost object with this name or text that can be touched, or the one nearest to another object. <c>Row#3</c> is the
    /// third of them in reading order, from the upper left.
    /// </summary>
    SceneObject? Reachable(string nameOrText, string? near = null)
    {
        if (IsCovered)
            return null;
        if (near is not null)
            return Find(near) is { } mark && Find(nameOrText, mark) is { } found && Stage.TakesTouch(found) ? found : null;
        return nameOrText.Split('#') is [var shared, var number] && int.TryParse(number, out int place)
            ? All(shared).OrderBy(scene => (-MathF.Round(MiddleOf(scene).Y), MiddleOf(scene).X)).ElementAtOrDefault(place - 1)
            : All(nameOrText).LastOrDefault();

        IEnumerable<SceneObject> All(string name) => Stage.Named(name).Where(Stage.TakesTouch);
    }

    string WhyNot(string nameOrText) =>
        Find(nameOrText) is { } scene
            ? $"\"{nameOrText}\" takes no touches: {HitTest.Find(Stage, MiddleOf(scene))?.ToString() ?? "nothing"} lies there."
            : $"There is no \"{nameOrText}\".";
}

using VEM.Core;
using VEM.Engine;
using VEM.Main;
using VEM.Network.Domain;
using VEM.Popup;
using VEM.SceneManagement;

namespace VEM.Harness;

/// <summary>
/// The faults that a walk has found, and the views that it has reached. The folder <c>build/walks</c> contains the report, every step, and
/// a picture of each fault.
/// </summary>
public sealed class WalkReport
{
    const int StepsBeforeFinding = 25;

    readonly string path;
    readonly List<string> steps = [];
    readonly HashSet<string> known = [];
    readonly List<string> findings = [];
    readonly SortedSet<string> reached = new(StringComparer.Ordinal);

    internal WalkReport(string name) => path = Path.Combine(Directory.CreateDirectory(Path.Combine(Project.Build, "walks")).FullName, name);

    public int Taps { get; internal set; }

    /// <summary>The different faults, each with the steps that led to it.</summary>
    public IReadOnlyList<string> Findings => findings;

    /// <summary>
    /// The views that the walk has reached: screens by their names, sub-screens and popups by the classes of their views.
    /// </summary>
    public IReadOnlySet<string> Reached => reached;

    static IEnumerable<string> Everything =>
        typeof(ClientContent)
            .Assembly.GetTypes()
            .Where(type => !type.IsAbstract && (type.IsAssignableTo(typeof(PopupViewBase)) || type.IsAssignableTo(typeof(IBaseSubView))))
            .Select(type => type.Name)
            .Concat(Enum.GetNames<Presenter>());

    internal void Note(string step) => steps.Add(step);

    internal void Reach(Presenter screen, IEnumerable<Component> views) =>
        reached.UnionWith(views.Select(view => view.GetType().Name).Append($"{screen}"));

    internal void Find(string what, PlayHost play)
    {
        if (!known.Add(what))
            return;
        string picture = $"{path}.{Taps}.png";
        play.Host.Save(picture);
        findings.Add($"FINDING after {Taps} taps ({picture}): {what}\n{string.Join('\n', steps.TakeLast(StepsBeforeFinding))}\n");
    }

    internal void Write(BadConnection line)
    {
        File.WriteAllLines($"{path}.steps", steps);
        File.WriteAllLines(
            $"{path}.txt",
            [
                $"{Taps} taps, {findings.Count} findings; {line.Calls} calls, {line.Mishaps} mishaps; {reached.Count} of {Everything.Count()} views",
                $"Reached: {string.Join(' ', reached)}",
                $"Not reached: {string.Join(' ', Everything.Except(reached).Order(StringComparer.Ordinal))}",
                $"Not called: {string.Join(' ', ApiDictionary.All.Where(name => !ApiDictionary.IsPage(name)).Except(line.Called))}",
                .. findings,
            ]
        );
    }
}

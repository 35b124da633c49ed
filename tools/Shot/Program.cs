using System.Globalization;
using VEM.Engine;
using VEM.Harness;
using VEM.SceneManagement;

// Saves a picture of a template with its sample values, or of a screen with the data of a player who has already come far.
if (args.Length < 2)
{
    Console.Error.WriteLine("shot KEY FILE.png [SECONDS]");
    Console.Error.WriteLine("KEY: a template such as Gallery/Buttons or Presenter/Title, or a screen's name such as Home");
    Console.Error.WriteLine(
        "shot Scenario/LABEL FILE.png [PAGE]: checks all chapters, and draws a scenario's pages on a sheet, or one of them"
    );
    Console.Error.WriteLine("shot Fight/ENCOUNTER FOLDER: draws a battle's first attack, ten pictures for each second");
    return 2;
}
double seconds = args.Length > 2 ? double.Parse(args[2], CultureInfo.InvariantCulture) : 0.5;
try
{
    if (args[0].StartsWith("Scenario/"))
        return DrawScenario(args[0]["Scenario/".Length..]);
    if (args[0].StartsWith("Fight/"))
        Film(args[0]["Fight/".Length..]);
    else if (Enum.TryParse(args[0], out Presenter screen))
        DrawScreen(screen);
    else
        DrawTemplate(args[0]);
    return 0;
}
catch (Exception error)
{
    IEnumerable<Exception> faults = error is AggregateException several ? several.InnerExceptions : [error];
    foreach (Exception fault in faults)
        Console.Error.WriteLine(fault is TemplateException or MissingPictureException or FileNotFoundException ? fault.Message : fault);
    return 1;
}

void DrawScreen(Presenter screen)
{
    using var play = new PlayHost();
    play.GoTo(screen);
    Save(play.Host);
}

// Draws the first attack of a battle, and what it changes on the timeline.
void Film(string encounter)
{
    const string attack = "AttackButton";
    using var play = new PlayHost();
    play.Fight(encounter);
    play.WaitFor(attack);
    Directory.CreateDirectory(args[1]);
    int count = 0;
    Take(1.2);
    play.Host.Tap(play.Find(attack)!);
    Take(1);
    play.Host.Tap(play.Find("Target1")!);
    Take(3.6);

    void Take(double time)
    {
        for (int rest = (int)Math.Round(10 * time); rest > 0; rest--)
        {
            play.Host.Run(0.1);
            play.Host.Save(Path.Combine(args[1], $"{count++:000}.png"));
        }
    }
}

int DrawScenario(string label)
{
    using var play = new PlayHost();
    List<string> problems = Chapters.Check();
    problems.ForEach(Console.Error.WriteLine);
    ScenarioSheet.Draw(play, label, args[1], args.Length > 2 ? (int)seconds : null);
    return problems.Count == 0 ? 0 : 1;
}

void DrawTemplate(string key)
{
    using var run = new ClientRun();
    string[] paths = [key, $"Prefab/{key}", $"Assets/Prefabs/{key}.prefab", $"Assets/{key}.prefab"];
    string? path = paths.FirstOrDefault(path => Templates.Source(path) is not null);
    TemplatePicture.Stand(run.Host, path ?? throw new FileNotFoundException($"There is no template {key}."));
    Save(run.Host);
}

void Save(VirtualHost host)
{
    host.Run(seconds);
    host.Save(args[1]);
}

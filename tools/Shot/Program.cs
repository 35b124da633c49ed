using VEM.Engine;
using VEM.Harness;

// Draws one template, with its sample values, into a picture.
if (args.Length < 2)
{
    Console.Error.WriteLine(
        "shot KEY FILE.png [SECONDS]   KEY: a template such as Gallery/Buttons, Popup/Home/PopupHomeMenu or Presenter/Title"
    );
    return 2;
}
using var host = new VirtualHost();
SourceContent.Open();
Templates.WithSamples = true;
string? path = new[] { args[0], $"Prefab/{args[0]}", $"Assets/Prefabs/{args[0]}.prefab", $"Assets/{args[0]}.prefab" }.FirstOrDefault(
    IsThere
);
if (path is null)
{
    Console.Error.WriteLine($"There is no template {args[0]}.");
    return 1;
}
try
{
    SceneObject back = new("Back", host.Loop.Stage.Root);
    back.Place.Stretch();
    back.Add(new Shape { Color = new(0x3a, 0x4a, 0x86), ColorBelow = new SkiaSharp.SKColor(0x6d, 0x6f, 0xb0) });
    SourceContent.Template(host, path)!.Instantiate(host.Loop.Stage.Root);
    host.Run(args.Length > 2 ? double.Parse(args[2], System.Globalization.CultureInfo.InvariantCulture) : 0.5);
    host.Save(args[1]);
}
catch (TemplateException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
foreach (Exception fault in host.Faults.DistinctBy(fault => fault.Message))
    Console.Error.WriteLine(fault);
return host.Faults.Count == 0 ? 0 : 1;

static bool IsThere(string path) => Templates.Source(path) is not null;

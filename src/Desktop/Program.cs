using System.Diagnostics;
using System.Runtime;
using System.Text.Json;
using VEM.Core;
using VEM.Desktop;
using VEM.Engine;
using VEM.Server;

NativeHeap.Tune();

// The heap is packed between two screens, not while the player acts.
GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
PlayOptions options;
try
{
    options = PlayOptions.Read(args);
    if (options.Settings is { } settings)
        ClientSettings.Current = ClientSettings.Read(settings);
}
catch (Exception error)
    when (error is ArgumentException or IOException or UnauthorizedAccessException or InvalidDataException or JsonException)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}
Trace.Listeners.Add(new ConsoleTraceListener(true));
if (options.Data is not null)
    Application.DataFolder = options.Data;
Directory.CreateDirectory(Application.DataFolder);
PreferenceStore.Main = ReadSettings();

// All of this runs while the window opens: the first picture does not wait for one after the other.
Task resources = Task.Run(() => ClientContent.Open(Path.Combine(options.Build, "resources.pack")));
_ = Task.Run(() => Fonts.HasJapanese);
LocalServer? server = options.Settings is null ? new LocalServer(options) : null;
using ContentMaking? making = options.ContentTool is { } tool ? new ContentMaking(tool) : null;
ClientContent.Making = making;

using var loop = new GameLoop();
try
{
    using var window = new GameWindow(loop, "ペロラン");
    using SoundDevice sound = SoundDevice.Open();
    loop.Sound = sound;
    Application.Quit = window.Close;
    window.Paused += () => Application.Report(ApplicationState.Paused);
    window.Resumed += () => Application.Report(ApplicationState.Running);
    resources.GetAwaiter().GetResult();
    ClientContent.Start();
    Task connection = Connect();
    ClientSettings.Connect = () => connection.IsFaulted ? connection = ConnectAgain() : connection;
    PlayScript? script = options.Script is { } file ? new PlayScript(file, loop, window, server) : null;
    window.Run();
    Application.Report(ApplicationState.Quitting);
    PreferenceStore.Main.FinishSaving();
    if (server is not null)
        Task.Run(server.Stop).Wait();
    return script is { HasFailed: true } ? 1 : 0;
}
catch (PlatformNotSupportedException error)
{
    Console.Error.WriteLine(error.Message);
    Console.Error.WriteLine("The game needs a display with OpenGL. Without a screen, try: xvfb-run -s \"-screen 0 1280x720x24\" ./play");
    return 1;
}

Task Connect() => ClientContent.Connect(server?.Running ?? Task.CompletedTask);

async Task ConnectAgain()
{
    await Connect();
    // Another game may have had the world open until now. Its settings count, and the number of the player whom it has made above all.
    PreferenceStore.Main = ReadSettings();
}

static PreferenceStore ReadSettings() => new(Path.Combine(Application.DataFolder, "settings.json"));

using System.Diagnostics;
using System.Runtime;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text.Json;
using VEM.Automation;
using VEM.Core;
using VEM.Desktop;
using VEM.Engine;
using VEM.Main;
using VEM.Platform;
using VEM.Server;

const string Title = "ペロラン";
const string WindowKey = "WINDOW";

// At the first start of a downloaded program, macOS may add an argument of its own.
args = [.. args.Where(arg => !arg.StartsWith("-psn_", StringComparison.Ordinal))];
if (args.Intersect(["--help", "-h"]).Any())
{
    Console.WriteLine(PlayOptions.Help);
    ShowWithoutConsole(PlayOptions.Help);
    return 0;
}
NativeHeap.Tune();

// Compact the heap between two screens, not while the player acts.
GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
PlayOptions options;
try
{
    options = PlayOptions.Read(args);
    if (options.BuildFolder == "")
        options = DefaultContent.Add(options);
    if (options.Settings is { } settings)
        ClientSettings.Current = ClientSettings.Read(settings);
}
catch (Exception error)
    when (error is ArgumentException or IOException or UnauthorizedAccessException or InvalidDataException or JsonException)
{
    Console.Error.WriteLine(error.Message);
    ShowWithoutConsole(error.Message);
    return 2;
}
Trace.Listeners.Add(new ConsoleTraceListener(true));
try
{
    if (options.Data is not null)
        Application.DataFolder = options.Data;
    MakeDataFolder();
    var log = new LogFile(Path.Combine(Application.DataFolder, "log.txt"));
    Trace.Listeners.Add(log);
    log.Begin($"{Title} {Application.Version}, {RuntimeInformation.OSDescription}, {RuntimeInformation.FrameworkDescription}");
    PreferenceStore.Main = ReadSettings();
}
catch (Exception error) when (error is ArgumentException or IOException or UnauthorizedAccessException)
{
    return Fail("ゲームのデータを保存するフォルダーを使えません。", $"The game cannot use its folder.\n{error.Message}");
}
string resourcePack = Path.Combine(options.BuildFolder, "resources.pack");
if (!File.Exists(resourcePack))
    return Fail(
        "ゲームのファイルが見つかりません。圧縮ファイルを、すべて展開してください。",
        $"The game's pictures are missing: {resourcePack}\nAn archive must be unpacked as a whole."
    );

// Do all of this while the window opens, so that the first picture doesn't have to wait for it.
Task resources = Task.Run(() =>
{
    ClientContent.Open(resourcePack);
    ClientContent.Prepare();
});
_ = Task.Run(LookForFont);
LocalServer? server = options.Settings is null ? new LocalServer(options) : null;
using ContentMaking? making = options.ContentTool is { } tool ? new ContentMaking(tool) : null;
ClientContent.Making = making;

using var loop = new GameLoop();
try
{
    using var window = new GameWindow(loop, Title, WindowBounds.Read(PreferenceStore.Main.GetText(WindowKey)));
    if (OperatingSystem.IsLinux())
        window.SetIcon(typeof(PlayOptions).Assembly.GetManifestResourceStream("Pelloran.ico")!);
    using var signals = new EndingSignals(window.Close);
    using SoundDevice sound = SoundDevice.Open();
    loop.Sound = sound;
    Application.Quit = window.Close;
    window.Paused += () => Application.Report(ApplicationState.Paused);
    window.Resumed += () => Application.Report(ApplicationState.Running);
    resources.GetAwaiter().GetResult();
    ClientContent.Start();
    Task connection = Connect();
    ClientSettings.Connect = () => connection.IsFaulted ? connection = Connect(again: true) : connection;
    Func<bool>? hasFailed = options.Script is { } file ? Play(file, loop, window, server) : null;
    window.Run();
    Application.Report(ApplicationState.Quitting);
    // If another game has the world open, it uses the same settings, so don't overwrite them: this game may have read older ones.
    if (connection.IsCompletedSuccessfully)
    {
        PreferenceStore.Main.Set(WindowKey, $"{window.Bounds}");
        PreferenceStore.Main.Save();
    }
    PreferenceStore.Main.FinishSaving();
    if (server is not null)
        Task.Run(server.Stop).Wait();
    return hasFailed?.Invoke() == true ? 1 : 0;
}
catch (PlatformNotSupportedException error)
{
    Console.Error.WriteLine("Without a screen, try: xvfb-run -s \"-screen 0 1280x720x24\" ./play");
    return Fail("このゲームには、OpenGLが使える画面が必要です。", $"The game needs a display with OpenGL.\n{error.Message}");
}
catch (Exception error) when (resources.IsFaulted || error.GetBaseException() is DllNotFoundException or BadImageFormatException)
{
    Trace.TraceError($"{error}");
    return Fail(
        "ゲームの一部がないか、こわれています。もう一度展開してください。\n"
            + "Linuxでは、fontconfigと、Debian 12・Ubuntu 22.04・Red Hat 9以降のいずれかも必要です。",
        "A part of the game is missing or damaged. Unpack its archive again.\n"
            + "On Linux it also needs fontconfig, and a system as new as Debian 12, Ubuntu 22.04 or Red Hat 9."
    );
}

async Task Connect(bool again = false)
{
    await ClientContent.Connect(server?.Started ?? Task.CompletedTask);
    // Read the settings again: another game may have changed them while it had the world open, above all the id of a new player.
    if (again)
        PreferenceStore.Main = ReadSettings();
    if (server is not null)
        await server.SetLocalPlayer(KavGamesStoreSdk.Viewer);
}

// This is a method of its own, so that only a game that plays by itself loads the code for it.
[MethodImpl(MethodImplOptions.NoInlining)]
static Func<bool> Play(string script, GameLoop loop, GameWindow window, LocalServer? server)
{
    var play = new PlayScript(script, loop, window, server is null ? null : () => server.Started);
    return () => play.HasFailed;
}

static void LookForFont()
{
    if (!Fonts.HasJapanese)
        Trace.TraceWarning("There is no Japanese font, so texts are boxes. On Debian or Ubuntu: sudo apt-get install fonts-noto-cjk");
}

// Shows a message in a window on Windows, where the installed game has no console.
void ShowWithoutConsole(string message)
{
    if (OperatingSystem.IsWindows() && Console.IsErrorRedirected && !args.Contains("--script"))
        GameWindow.ShowMessage(Title, message);
}

// Shows an error in a window too, because a player who has started the game by its icon sees no terminal.
int Fail(string japanese, string english)
{
    string message = $"{japanese}\n\n{english}";
    Trace.WriteLine(message);
    if (options.Script is null)
        GameWindow.ShowMessage(Title, message);
    return 1;
}

static PreferenceStore ReadSettings() => new(Path.Combine(Application.DataFolder, "settings.json"));

// Creates the folder so that only this user can read it: the settings are enough to play as this player.
void MakeDataFolder()
{
    if (OperatingSystem.IsWindows())
    {
        Directory.CreateDirectory(Application.DataFolder);
        return;
    }
    const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
    Directory.CreateDirectory(Application.DataFolder, Own);
    // A folder that was copied from another computer may be readable by everybody. If the player has chosen the folder, its permissions
    // stay.
    if (options.Data is not null)
        return;
    try
    {
        File.SetUnixFileMode(Application.DataFolder, Own);
    }
    catch (Exception error) when (error is IOException or UnauthorizedAccessException)
    {
        // Some disks have no permissions, such as those that are shared with Windows. The game can use them anyway.
    }
}

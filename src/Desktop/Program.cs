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
using VEM.Server;
using VEM.Title;

const string Title = "ペロラン";
const string WindowKey = "WINDOW";

// At the first start of a downloaded program, macOS may pass a number of its own.
args = [.. args.Where(arg => !arg.StartsWith("-psn_", StringComparison.Ordinal))];
if (args.Intersect(["--help", "-h"]).Any())
{
    Console.WriteLine(PlayOptions.Help);
    ShowWithoutConsole(PlayOptions.Help);
    return 0;
}
NativeHeap.Tune();

// The heap is packed between two screens, not while the player acts.
GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
PlayOptions options;
try
{
    options = PlayOptions.Read(args);
    if (options.Build == "")
        options = OwnContent.Add(options);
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
string resourcePack = Path.Combine(options.Build, "resources.pack");
if (!File.Exists(resourcePack))
    return Fail(
        "ゲームのファイルが見つかりません。圧縮ファイルを、すべて展開してください。",
        $"The game's pictures are missing: {resourcePack}\nAn archive must be unpacked as a whole."
    );

// All of this runs while the window opens: the first picture does not wait for one after the other.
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
    using var window = new GameWindow(loop, Title, WindowPlace.Read(PreferenceStore.Main.GetText(WindowKey)));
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
    // Another game that has the world open has the settings too: what this one read at its start may be old.
    if (connection.IsCompletedSuccessfully)
    {
        PreferenceStore.Main.Set(WindowKey, $"{window.Place}");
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
            + "Linuxでは、fontconfigと、Debian 12、Ubuntu 22.04、Red Hat 9以降のシステムも必要です。",
        "A part of the game is missing or damaged. Unpack its archive again.\n"
            + "On Linux it also needs fontconfig, and a system as new as Debian 12, Ubuntu 22.04 or Red Hat 9."
    );
}

async Task Connect(bool again = false)
{
    await ClientContent.Connect(server?.Running ?? Task.CompletedTask);
    // Another game may have had the world open until now. Its settings count, and the number of the player whom it has made above all.
    if (again)
        PreferenceStore.Main = ReadSettings();
    if (server is not null)
        await server.Introduce(KavGamesStoreSdk.Viewer);
}

// On its own, so that only a game that plays by itself loads what it needs for that.
[MethodImpl(MethodImplOptions.NoInlining)]
static Func<bool> Play(string script, GameLoop loop, GameWindow window, LocalServer? server)
{
    var play = new PlayScript(script, loop, window, server is null ? null : () => server.Running);
    return () => play.HasFailed;
}

static void LookForFont()
{
    if (!Fonts.HasJapanese)
        Trace.TraceWarning("There is no Japanese font, so texts are boxes. On Debian or Ubuntu: sudo apt-get install fonts-noto-cjk");
}

// A player's game has no console on Windows.
void ShowWithoutConsole(string message)
{
    if (OperatingSystem.IsWindows() && Console.IsErrorRedirected && !args.Contains("--script"))
        GameWindow.ShowMessage(Title, message);
}

// Whoever starts the game by an icon sees no terminal.
int Fail(string japanese, string english)
{
    string message = $"{japanese}\n\n{english}";
    Trace.WriteLine(message);
    if (options.Script is null)
        GameWindow.ShowMessage(Title, message);
    return 1;
}

static PreferenceStore ReadSettings() => new(Path.Combine(Application.DataFolder, "settings.json"));

// Only for the player's eyes: who can read the settings can play as they do.
void MakeDataFolder()
{
    if (OperatingSystem.IsWindows())
    {
        Directory.CreateDirectory(Application.DataFolder);
        return;
    }
    const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
    Directory.CreateDirectory(Application.DataFolder, Own);
    // One that was copied from another computer may be open to all. A folder that the player has named keeps its mode.
    if (options.Data is not null)
        return;
    try
    {
        File.SetUnixFileMode(Application.DataFolder, Own);
    }
    catch (Exception error) when (error is IOException or UnauthorizedAccessException)
    {
        // Some disks know no modes, such as those that are shared with Windows. The game can use them all the same.
    }
}

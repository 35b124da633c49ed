using System.Diagnostics;

namespace VEM.Engine;

public enum ApplicationState
{
    Running,
    Paused,
    Quitting,
}

/// <summary>What the program around the game knows and does.</summary>
public static class Application
{
    static string? dataFolder;

    public static event Action<ApplicationState>? StateChanged;

    /// <summary>Numbers separated by ".".</summary>
    public static string Version { get; set; } = "1.0.0";

    /// <summary>Where the game keeps its files: in the user's own folder, unless the program has named another.</summary>
    public static string DataFolder
    {
        get =>
            dataFolder ??= Path.Combine(
                Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
                "Pelloran"
            );
        set => dataFolder = value;
    }

    /// <summary>Opens an address in the system's browser; replaced in tests.</summary>
    public static Action<Uri> Browser { get; set; } = OpenInBrowser;

    /// <summary>Ends the program; set by it.</summary>
    public static Action Quit { get; set; } = () => { };

    public static void Report(ApplicationState state) => StateChanged?.Invoke(state);

    /// <summary>Opens a web page outside the game. Only absolute https addresses are; whatever else a server names is not.</summary>
    public static bool OpenPage(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? page) || page.Scheme != Uri.UriSchemeHttps)
            return false;
        Browser(page);
        return true;
    }

    static void OpenInBrowser(Uri page)
    {
        try
        {
            // This asks the system which program opens such an address; no command line takes part.
            Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception error) when (error is System.ComponentModel.Win32Exception or InvalidOperationException)
        {
            Trace.TraceWarning($"No browser: {error.Message}");
        }
    }
}

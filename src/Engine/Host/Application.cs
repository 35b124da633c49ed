using System.Diagnostics;

namespace VEM.Engine;

public enum ApplicationState
{
    Running,
    Paused,
    Quitting,
}

/// <summary>What the game can know about the program, and what it can ask it to do.</summary>
public static class Application
{
    static string? dataFolder;

    public static event Action<ApplicationState>? StateChanged;

    /// <summary>Three numbers separated by ".". <c>Directory.Build.props</c> sets them.</summary>
    public static string Version { get; set; } = typeof(Application).Assembly.GetName().Version!.ToString(3);

    /// <summary>The folder for the game's files. By default it is in the user's own folder.</summary>
    public static string DataFolder
    {
        get =>
            dataFolder ??= Path.Combine(
                Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
                "Pelloran"
            );
        set => dataFolder = value;
    }

    /// <summary>Opens an address in the system's browser. Tests replace it.</summary>
    public static Action<Uri> Browser { get; set; } = OpenInBrowser;

    /// <summary>Ends the program. The program sets it at its start.</summary>
    public static Action Quit { get; set; } = () => { };

    /// <summary>Whether anybody can see the game, as last reported.</summary>
    public static ApplicationState State { get; private set; }

    public static void Report(ApplicationState state)
    {
        State = state;
        StateChanged?.Invoke(state);
    }

    /// <summary>Opens a web page in the browser. Only absolute https addresses are allowed, whatever the server sends.</summary>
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
            // This lets the system choose the program for the address. No command line is involved.
            Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception error) when (error is System.ComponentModel.Win32Exception or InvalidOperationException)
        {
            // The rest of the address may say who the player is, and the error's message contains it.
            Trace.TraceWarning($"No browser has opened {page.Host}: {error.GetType().Name}");
        }
    }
}

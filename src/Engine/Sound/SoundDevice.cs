using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Plays sound through the loudspeakers. During a garbage collection no code of the game runs, and the system plays what is in the queue.
/// So music is queued far in advance. Everything else is queued only as far as an average machine needs, so that it is heard immediately.
/// Without loudspeakers the mixers still advance, so that the game behaves the same.
/// </summary>
public sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>In seconds. A garbage collection takes 20 to 60 ms, and several times as long if other programs are busy.</summary>
    const double Ahead = 0.25;

    /// <summary>The maximum number of seconds between two checks of the queues.</summary>
    const double Slack = 0.012;

    const uint PauseMilliseconds = 4;

    /// <summary>
    /// The number of seconds between two attempts to find loudspeakers. SDL doesn't report when a server without any output gets one, and
    /// Windows reports loudspeakers before they can be opened.
    /// </summary>
    const double AskingInterval = 3;

    bool hasSystem;
    bool awaitsOutput;
    bool isReported;
    double sinceAsked;
    uint device;
    SoundDecoder? decoder;
    SoundQueue[] queues = [];
    Thread? thread;
    double prompt;
    volatile bool isClosing;

    public SoundMixer Mixer { get; }

    /// <summary>Sounds on this mixer are never interrupted, but they start, change and stop up to a quarter of a second later.</summary>
    public SoundMixer Music { get; }

    public bool IsSilent => thread is null;

    SoundDevice(bool silent)
    {
        // It is mixed before the other sounds at that time are known.
        Music = new SoundMixer { Limit = 1 - SoundMixer.LeastRoom };
        Mixer = new SoundMixer { Beside = Music };
        if (silent)
            return;
        Hush();
        Start();
    }

    void Start()
    {
        // A player who has chosen a driver can do without the server's outputs.
        awaitsOutput = SDL_GetHint(SDL_HINT_AUDIO_DRIVER) is null && PulseServer.LacksOutput();
        if (awaitsOutput)
            return;
        hasSystem = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        if (hasSystem)
            Connect();
        else
            ReportSilence();
    }

    /// <summary>Only once, because the game tries again and again.</summary>
    void ReportSilence()
    {
        if (!isReported)
            Trace.TraceWarning($"No loudspeakers: {SDL_GetError()}");
        isReported = true;
    }

    /// <summary>
    /// Opens the system's default loudspeakers if that hasn't succeeded yet. Must be called whenever some have been plugged in. Later, the
    /// system itself changes to others.
    /// </summary>
    public void Connect()
    {
        if (!hasSystem || device != 0)
            return;
        SDL_AudioSpec form = SoundQueue.Form;
        device = (uint)SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form);
        if (device == 0)
        {
            ReportSilence();
            return;
        }
        decoder = new SoundDecoder();
        Music.Connect(decoder);
        Mixer.Connect(decoder);
        int period;
        SDL_GetAudioDeviceFormat((SDL_AudioDeviceID)device, &form, &period);
        prompt = period / (double)form.freq + Slack;
        queues = [new SoundQueue(Mixer, device), new SoundQueue(Music, device)];
        thread = new Thread(Run) { Name = "Sound", IsBackground = true };
        thread.Start();
    }

    /// <summary>Opens the system's default loudspeakers. Without any, the device is silent until <see cref="Connect"/> finds some.</summary>
    public static SoundDevice Open() => new(silent: false);

    /// <summary>A device without sound. Its time advances only with <see cref="EndFrame"/>.</summary>
    public static SoundDevice Silent() => new(silent: true);

    // Without a sound card, Linux's sound library prints many errors to the terminal, which are not helpful.
    static void Hush()
    {
        if (
            OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libasound.so.2", out IntPtr library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out IntPtr export)
        )
        {
            var setHandler = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)export;
            setHandler(&Ignore);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }

    /// <summary>Must be called at the end of each frame. Sounds that were started in it are played from now on.</summary>
    /// <param name="elapsed">The real time since the previous frame, whatever the speed of the game.</param>
    public void EndFrame(TimeSpan elapsed)
    {
        if (IsSilent && (sinceAsked += elapsed.TotalSeconds) >= AskingInterval)
        {
            sinceAsked = 0;
            if (awaitsOutput)
                Start();
            else
                Connect();
        }
        foreach (SoundMixer mixer in (ReadOnlySpan<SoundMixer>)[Mixer, Music])
        {
            if (IsSilent)
                mixer.Advance(elapsed.TotalSeconds);
            else
                mixer.EndFrame();
        }
    }

    /// <summary>
    /// Compacts the heap, so that unused memory is returned to the system. The game stops meanwhile, but its sounds continue. Sounds that
    /// start directly afterwards are slightly delayed.
    /// </summary>
    public void PackHeap()
    {
        foreach (SoundQueue queue in queues)
            queue.Fill(prompt, Ahead);
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    void Run()
    {
        SDL_SetCurrentThreadPriority(SDL_ThreadPriority.SDL_THREAD_PRIORITY_TIME_CRITICAL);
        while (!isClosing)
        {
            foreach (SoundQueue queue in queues)
                queue.Fill(prompt, queue.Mixer == Music && Music.IsPlaying ? Ahead : prompt);
            SDL_Delay(PauseMilliseconds);
        }
    }

    public void Dispose()
    {
        isClosing = true;
        thread?.Join();
        foreach (SoundQueue queue in queues)
            queue.Dispose();
        decoder?.Dispose();
        if (device != 0)
            SDL_CloseAudioDevice((SDL_AudioDeviceID)device);
        if (hasSystem)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}

using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Brings sound to the loudspeakers. While the runtime collects, no code of the game runs; the system then plays what is queued, so
/// music is queued far ahead. Everything else is queued only as far as a usual machine needs, and heard at once. Without loudspeakers
/// time passes for the mixers all the same, so that the game behaves alike on a machine that makes no sound.
/// </summary>
public sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>Seconds. A collection takes 20 to 60 ms, and several times that when other programs keep the machine busy.</summary>
    const double Ahead = 0.25;

    /// <summary>Seconds that may pass between two looks at the queues.</summary>
    const double Slack = 0.012;

    const uint PauseMilliseconds = 4;

    readonly uint device;
    readonly SoundDecoder? decoder;
    readonly SoundQueue[] queues = [];
    readonly Thread? thread;
    readonly double prompt;
    volatile bool isClosing;

    public SoundMixer Mixer { get; }

    /// <summary>What plays here is never interrupted, but begins, changes and ends up to a quarter of a second later.</summary>
    public SoundMixer Music { get; }

    public bool IsSilent => thread is null;

    SoundDevice(bool silent)
    {
        device = silent ? 0 : OpenDevice();
        decoder = device == 0 ? null : new SoundDecoder();
        // It is mixed before anybody knows what else will be heard with it.
        Music = new SoundMixer(decoder) { Limit = 1 - SoundMixer.LeastRoom };
        Mixer = new SoundMixer(decoder) { Beside = Music };
        if (device == 0)
            return;
        SDL_AudioSpec form;
        int period;
        SDL_GetAudioDeviceFormat((SDL_AudioDeviceID)device, &form, &period);
        prompt = period / (double)form.freq + Slack;
        queues = [new SoundQueue(Mixer, device), new SoundQueue(Music, device)];
        thread = new Thread(Run) { Name = "Sound", IsBackground = true };
        thread.Start();
    }

    static uint OpenDevice()
    {
        Hush();
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return 0;
        SDL_AudioSpec form = SoundQueue.Form;
        uint device = (uint)SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form);
        if (device == 0)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return device;
    }

    /// <summary>Opens the system's own choice of loudspeakers, or none if it has none.</summary>
    public static SoundDevice Open() => new(silent: false);

    /// <summary>Makes no sound; its time is the one that <see cref="EndFrame"/> is told.</summary>
    public static SoundDevice Silent() => new(silent: true);

    // Where there is no sound card, Linux's sound library fills the terminal with complaints. Being silent says enough.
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

    /// <summary>Once a frame, when the game has done its part: what it started is heard from now on.</summary>
    /// <param name="elapsed">Real time since the last frame, whatever speed the game runs at.</param>
    public void EndFrame(TimeSpan elapsed)
    {
        foreach (SoundMixer mixer in (ReadOnlySpan<SoundMixer>)[Mixer, Music])
        {
            if (IsSilent)
                mixer.Advance(elapsed.TotalSeconds);
            else
                mixer.EndFrame();
        }
    }

    /// <summary>
    /// Packs the heap of the runtime, so that the system gets its unused memory back. The game stands still for it, but not its
    /// sounds; those that start right after it are heard a little later.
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
        if (device == 0)
            return;
        SDL_CloseAudioDevice((SDL_AudioDeviceID)device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}

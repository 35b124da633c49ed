using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>
/// Brings the mixer's sound to the loudspeakers. Without a device it lets the mixer's time pass all the same, so that the game
/// behaves alike on a machine that makes no sound.
/// </summary>
public sealed unsafe class SoundDevice : IDisposable
{
    readonly SDL_AudioStream* stream;
    readonly GCHandle self;
    readonly float[] buffer = new float[4096];

    public SoundMixer Mixer { get; }
    public bool IsSilent => stream == null;

    SoundDevice(bool silent)
    {
        if (!silent)
            Hush();
        if (!silent && SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var form = new SDL_AudioSpec
            {
                format = SDL_AUDIO_F32,
                channels = 2,
                freq = SoundMixer.SampleRate,
            };
            self = GCHandle.Alloc(this);
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &GiveMore, GCHandle.ToIntPtr(self));
            if (stream == null)
            {
                self.Free();
                SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            }
        }
        Mixer = new SoundMixer(live: stream != null);
        if (stream != null)
            SDL_ResumeAudioStreamDevice(stream);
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
        if (IsSilent)
            Mixer.Advance(elapsed.TotalSeconds);
        else
            Mixer.EndFrame();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void GiveMore(IntPtr data, SDL_AudioStream* stream, int wanted, int total)
    {
        var device = (SoundDevice)GCHandle.FromIntPtr(data).Target!;
        int samples = (wanted / sizeof(float) + 1) / 2 * 2;
        fixed (float* start = device.buffer)
        {
            for (int left = samples; left > 0; left -= device.buffer.Length)
            {
                int count = Math.Min(left, device.buffer.Length);
                device.Mixer.Mix(device.buffer.AsSpan(0, count));
                SDL_PutAudioStreamData(stream, (IntPtr)start, count * sizeof(float));
            }
        }
    }

    public void Dispose()
    {
        if (stream != null)
        {
            // Waits for a callback under way.
            SDL_DestroyAudioStream(stream);
            self.Free();
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        Mixer.Dispose();
    }
}
